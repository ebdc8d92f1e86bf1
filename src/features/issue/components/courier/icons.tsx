import { Path, Svg } from 'react-native-svg';
import { colors } from '@/helpers/colors';

/** Lines on a grid of 24. */
function Outline({ d, size, width = size, color }: { d: string; size: number; width?: number; color: string }) {
  return (
    <Svg width={width} height={size} viewBox="0 0 24 24" fill="none">
      <Path d={d} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

const circle = (x: number, y: number, r: number) => `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
const RING = circle(12, 12, 10.5);

export const CartIcon = () => (
  <Outline size={16} color={colors.gray} d={`M1.5 3H5L7.5 15.5H19L22 6.5H6${circle(9, 20.5, 1)}${circle(18, 20.5, 1)}`} />
);

export const PriceIcon = () => <Outline size={16} color={colors.gray} d={`${RING}M8 16L16 8`} />;

export const RulerIcon = () => <Outline size={16} color={colors.gray} d="M1.5 7H22.5V17H1.5ZM7 7V11M12 7V13M17 7V11" />;

export const PaintBucketIcon = () => (
  <Outline size={16} width={14} color={colors.gray} d={`M6 1L18 13L10 21L1.5 12.5L9.5 4.5M2 13H18${circle(21, 20, 1.5)}`} />
);

export const CheckMarkIcon = () => <Outline size={24} color={colors.white} d="M5 12.5L10 17.5L19.5 7" />;

export const DoubleCheckIcon = () => <Outline size={24} width={25} color={colors.white} d="M2 12.5L7 17.5L16.5 7M12 16.5L13 17.5L22.5 7" />;

export const AddUserIcon = () => (
  <Outline size={20} color={colors.primary} d={`${circle(9, 7, 4)}M1.5 21Q2 15 9 15Q16 15 16.5 21M20 7V13M17 10H23`} />
);

export const SmileIcon = () => (
  <Svg width={80} height={80} viewBox="0 0 80 80" fill="none" strokeWidth={5} strokeLinecap="round">
    <Path d={`${circle(40, 40, 37)}M28 28V34M52 28V34`} stroke={colors.primary} />
    <Path d="M24 48Q40 67 56 48" stroke={colors.black} />
  </Svg>
);
