import { Image, StyleSheet, View } from 'react-native';
import { IconAcceptanceUser, IconPhoto, IconRatingStar } from '@/Components/icons';
import { FitText } from '@/Components/text/FitText';
import { colors } from '@/helpers/colors';
import { customModalStore, MODALS } from '@/helpers/modalQueue';
import { useStore } from '@/stores/context';
import { AppButton } from '@/UIKit/AppButton';
import { AppText } from '@/UIKit/AppText';
import { borderRadius } from '@/UIKit/borderRadius';
import { shadows } from '@/UIKit/shadows';
import type { Feedback } from '../../stores/Feedback';
import { getColorForRating, getTagsString, ORANGE } from '../../stores/ratingRules';

const fixedLine = { white: true, numberOfLines: 1, allowFontScaling: false, selectable: false };

export function Rate({ rating, weight }: { rating?: number; weight?: number }) {
  const weightText = `Вес: ${weight ?? ''}`;
  return (
    <View style={[styles.rate, { backgroundColor: getColorForRating(rating) }]}>
      <View style={styles.markLine}>
        <FitText {...fixedLine} bold style={styles.mark}>
          {String(rating ?? '')}
        </FitText>
        <Image source={IconRatingStar} tintColor={colors.white} style={styles.star} />
      </View>
      <FitText {...fixedLine} style={styles.weight}>
        {weightText}
      </FitText>
    </View>
  );
}

export const Tags = ({ reasons }: Pick<Feedback, 'reasons'>) => (
  <AppText selectable={false} style={styles.tags}>
    {getTagsString(reasons)}
  </AppText>
);

export const PersonIcon = () => <Image source={IconAcceptanceUser} tintColor={colors.gray} style={styles.icon} />;

export const CameraIcon = () => <Image source={IconPhoto} tintColor={colors.gray} style={styles.icon} />;

/** Nothing for a mark that may not be disputed. */
export function DisputeButton({ feedback }: { feedback: Feedback }) {
  const { pickPointRateUiStore } = useStore();
  const ask = () => {
    // A second press would queue the question twice.
    if (customModalStore.currentModal?.modalName === MODALS.RATE_DISPUTE_MODAL) return;
    pickPointRateUiStore.selectFeedback(feedback);
    customModalStore.addModalToQueue(MODALS.RATE_DISPUTE_MODAL, 'central');
  };
  return feedback.canBeChallenged ? <AppButton onPress={ask}>Оспорить оценку</AppButton> : null;
}

export const cardStyles = StyleSheet.create({
  card: { ...shadows.primary, gap: 12, padding: 16, borderRadius: borderRadius.BRx5, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});

const styles = StyleSheet.create({
  rate: { width: 72, height: 42, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, borderRadius: borderRadius.BRx3 },
  markLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mark: { fontSize: 16 },
  star: { width: 14, height: 14 },
  weight: { fontSize: 11 },
  tags: { color: ORANGE },
  icon: { width: 18, height: 18 },
});
