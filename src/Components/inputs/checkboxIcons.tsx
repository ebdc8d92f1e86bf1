import { Path, Rect } from 'react-native-svg';
import { colors } from '@/helpers/colors';
import { BaseIcon } from '../icons/BaseIcon';

export function CheckboxCheckedIcon({ size, color = colors.primary }: { size?: number; color?: string }) {
  return (
    <BaseIcon size={size}>
      {() => (
        <>
          <Rect width={20} height={20} rx={6} fill={color} />
          <Path d="M5.5 10.4l3 3 6-6.6" stroke={colors.white} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
        </>
      )}
    </BaseIcon>
  );
}

export function CheckboxUncheckedIcon({ size }: { size?: number }) {
  return <BaseIcon size={size}>{() => <Rect x={1} y={1} width={18} height={18} rx={5} stroke="#BFBFBF" strokeWidth={2} />}</BaseIcon>;
}
