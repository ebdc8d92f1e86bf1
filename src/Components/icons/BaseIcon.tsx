import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

interface Props {
  size?: number;
  viewBox?: string;
  rotateDeg?: number;
  style?: StyleProp<ViewStyle>;
  children?: (canvas: { size: number }) => ReactNode;
}

export const BaseIcon = memo(function BaseIcon({ size = 20, viewBox = '0 0 20 20', rotateDeg = 0, style, children }: Props) {
  return (
    <Svg width={size} height={size} viewBox={viewBox} fill="none" style={[{ transform: [{ rotateZ: `${rotateDeg}deg` }] }, style]}>
      {children?.({ size })}
    </Svg>
  );
});
