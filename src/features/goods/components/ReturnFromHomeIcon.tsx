import { Circle, G, Path } from 'react-native-svg';
import { BaseIcon } from '@/Components/icons';
import { colors } from '@/helpers/colors';

export function ReturnFromHomeIcon() {
  return (
    <BaseIcon size={30} viewBox="0 0 24 24">
      {() => (
        <G stroke={colors.white} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
          <Path d="M2.7 14A9.5 9.5 0 1 0 3.4 8M2.8 3.6 3.4 8l4.3-.9" />
          <Circle cx={12} cy={9.8} r={2.4} />
          <Path d="M8 17c.4-1.8 2-2.7 4-2.7s3.6.9 4 2.7" />
        </G>
      )}
    </BaseIcon>
  );
}
