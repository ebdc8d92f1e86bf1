import type { StyleProp, ViewStyle } from 'react-native';
import { HeaderBar } from './HeaderBar';
import { HeaderCenter, smallTitleStyle } from './HeaderCenter';
import { HeaderLeft } from './HeaderLeft';
import { useHeaderParams, useTitleScreen } from './useTitleScreen';

export type HeaderDefaultProps = { headerLeft?: boolean; smallTitle?: boolean; style?: StyleProp<ViewStyle> };

export function HeaderDefault({ headerLeft = true, smallTitle, style }: HeaderDefaultProps) {
  const { title, subTitle } = useHeaderParams();
  const registryTitle = useTitleScreen();

  return (
    <HeaderBar style={style}>
      {headerLeft && <HeaderLeft />}
      <HeaderCenter title={title || registryTitle} subtitle={subTitle} titleStyle={smallTitle && smallTitleStyle} />
    </HeaderBar>
  );
}
