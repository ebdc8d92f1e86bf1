import { memo } from 'react';
import { Path } from 'react-native-svg';
import { BaseIcon } from './BaseIcon';

export interface VectorIconProps {
  size?: number;
  viewBox?: string;
  color?: string;
}

/** An icon of one filled path, drawn in a square box whose side is also its default size. */
export function vectorIcon(side: number, defaultColor: string, path: string) {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each icon, when its module loads
  return memo(function VectorIcon({ size = side, viewBox = `0 0 ${side} ${side}`, color = defaultColor }: VectorIconProps) {
    return (
      <BaseIcon size={size} viewBox={viewBox}>
        {() => <Path d={path} fill={color} />}
      </BaseIcon>
    );
  });
}
