import { useEffect, useRef } from 'react';
import { useStore } from '@/stores/context';
import { HeaderCenter } from './HeaderCenter';
import { HeaderLeft } from './HeaderLeft';
import { HeaderRightSearch } from './HeaderRightSearch';
import { HeaderSearch } from './HeaderSearch';
import { useTitleScreen } from './useTitleScreen';

const TYPING_PAUSE_MS = 50;

export function HeaderNews() {
  const { newsScreenUiStore } = useStore();
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  const search = (text: string) => {
    clearTimeout(pending.current);
    pending.current = setTimeout(() => newsScreenUiStore.setSearchQuery(text), TYPING_PAUSE_MS);
  };

  const clear = () => {
    clearTimeout(pending.current);
    newsScreenUiStore.setSearchQuery('');
  };

  return (
    <HeaderSearch placeholder="Поиск по новостям" onChangeText={search} onClear={clear}>
      <HeaderLeft />
      <HeaderCenter title={useTitleScreen()} />
      <HeaderRightSearch />
    </HeaderSearch>
  );
}
