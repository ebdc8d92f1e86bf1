import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '@/UIKit/AppText';
import type { Feedback } from '../../stores/Feedback';
import { getTagsString, truncateText } from '../../stores/ratingRules';
import { CameraIcon, cardStyles, DisputeButton, PersonIcon, Rate, Tags } from './feedbackParts';

const COMMENT_LENGTH = 40;

export function FeedbackCard({ item, onPress }: { item: Feedback; onPress: () => void }) {
  return (
    // Not one element for a screen reader, which would then miss the button inside.
    <Pressable accessible={false} onPress={onPress} style={[cardStyles.card, styles.card]}>
      <View style={cardStyles.row}>
        <Rate rating={item.stars} weight={item.weight} />
        <View style={cardStyles.row}>
          {!!item.photos?.length && (
            <View accessible role="img" accessibilityLabel="С фото" style={styles.badge}>
              <CameraIcon />
            </View>
          )}
          {item.isUserEmployee && (
            <View accessible role="img" accessibilityLabel="Оценил сотрудник" style={styles.badge}>
              <PersonIcon />
            </View>
          )}
          <AppText fontWeight={600} selectable={false}>
            {item.rateDt}
          </AppText>
        </View>
      </View>
      <CommentItem reasons={item.reasons} comment={item.comment} />
      <DisputeButton feedback={item} />
    </Pressable>
  );
}

function CommentItem({ reasons, comment }: Pick<Feedback, 'reasons' | 'comment'>) {
  if (!getTagsString(reasons) && !comment) return null;
  return (
    <View style={styles.comment}>
      <Tags reasons={reasons} />
      <AppText selectable={false} numberOfLines={2}>
        {truncateText(comment ?? '', COMMENT_LENGTH)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginVertical: 6 },
  badge: { padding: 7, borderRadius: 16, backgroundColor: colors.grayBackground },
  comment: { gap: 4 },
});
