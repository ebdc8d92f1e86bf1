import { Path, Rect, Svg } from 'react-native-svg';
import { colors } from '@/helpers/colors';

const outline = { fill: 'none', stroke: colors.gray, strokeWidth: 1.8, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const DevicesMenuIcon = () => (
  <Svg width={22} height={22} viewBox="0 0 22 22">
    <Path {...outline} d="M11 14.5H2.5A1.5 1.5 0 0 1 1 13V4.5A1.5 1.5 0 0 1 2.5 3h15A1.5 1.5 0 0 1 19 4.5V6M8 14.5V19M5 19h6" />
    <Rect {...outline} x={14} y={9} width={7} height={11} rx={1.5} />
  </Svg>
);

export const DefectMenuIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path {...outline} d="M5 14v7h14v-7M5 10h14l3 4h-8l-2-4-2 4H2zM12 2.5V6M5.5 4l2 2.5M18.5 4l-2 2.5" />
  </Svg>
);

export const StreamMenuIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Rect x={2} y={2} width={20} height={20} rx={6} fill={colors.orange} />
    <Path d="M9.5 7.5v9L17 12z" fill={colors.white} />
  </Svg>
);

export const RatingMenuIcon = () => (
  <Svg width={22} height={20} viewBox="0 0 22 20">
    <Path {...outline} d="M11 1.2l2.8 5.7 6.3.9-4.55 4.45 1.07 6.25L11 15.55 5.38 18.5l1.07-6.25L1.9 7.8l6.3-.9z" />
  </Svg>
);
