import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { colors } from '@/helpers/colors';

export function SoftUpdatePicture({ height }: { height: number }) {
  return (
    <Svg width="100%" height={height} viewBox="0 0 240 240">
      <Circle cx={120} cy={120} r={100} fill={colors.primaryMute} />
      <Rect x={76} y={42} width={88} height={156} rx={16} fill={colors.white} stroke={colors.primary} strokeWidth={5} />
      <Path d="M109 56h22M106 185h28" stroke={colors.primary} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={120} cy={120} r={29} fill={colors.primary} />
      <Path
        d="M120 106v27m-11-11 11 11 11-11"
        fill="none"
        stroke={colors.white}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M190 66q2 12 14 14-12 2-14 14-2-12-14-14 12-2 14-14M50 140q1 9 10 10-9 1-10 10-1-9-10-10 9-1 10-10" fill={colors.yellow} />
    </Svg>
  );
}
