import { HeaderBar } from './HeaderBar';
import { HeaderCenter } from './HeaderCenter';
import { useTitleScreen } from './useTitleScreen';

export function HeaderTitle() {
  return (
    <HeaderBar>
      <HeaderCenter title={useTitleScreen()} />
    </HeaderBar>
  );
}
