import { observer } from 'mobx-react-lite';
import { IconWhiteNews } from '@/Components/icons';
import { useStore } from '@/stores/context';
import { navigate } from '../ref';
import { Screens } from '../screens';
import { HeaderButton } from './HeaderButton';
import { HeaderCenter } from './HeaderCenter';
import { HeaderLeft } from './HeaderLeft';
import { HeaderRightSearch } from './HeaderRightSearch';
import { HeaderSearch } from './HeaderSearch';
import { useTitleScreen } from './useTitleScreen';

export const HeaderPickPoints = observer(function HeaderPickPoints() {
  const { appStore, newsStore, pickPointsUiStore } = useStore();
  const search = (text: string) => pickPointsUiStore.setSearchQuery(text);

  return (
    <HeaderSearch placeholder="Поиск по адресу ПВЗ" onChangeText={search} onClear={() => search('')}>
      <HeaderLeft />
      <HeaderCenter title={useTitleScreen()} />
      {appStore.isManagerAtLeastOnePickpointOrHasEntity() && (
        <HeaderButton
          label="Новости"
          onPress={() => navigate(Screens.newsList)}
          icon={IconWhiteNews}
          count={newsStore.getNewNewsDisplayCount()}
        />
      )}
      <HeaderRightSearch />
    </HeaderSearch>
  );
});
