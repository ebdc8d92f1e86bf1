import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { IconCaretGrey } from '@/Components/icons';
import { HandingDots } from '@/Components/tabs/Dots';
import { colors } from '@/helpers/colors';

export const RowIcon = ({ source }: { source: ImageSourcePropType }) => <Image source={source} resizeMode="contain" style={styles.icon} />;

export const Caret = () => <Image source={IconCaretGrey} resizeMode="contain" style={styles.caret} />;

/** The dotted line between the two ends of a white row. */
export const Leader = () => <HandingDots style={styles.leader} curtainStyle={styles.curtain} />;

const styles = StyleSheet.create({
  icon: { width: 28, height: 28 },
  caret: { width: 24, height: 24 },
  leader: { marginLeft: -4, marginRight: -4 },
  curtain: { backgroundColor: colors.white },
});
