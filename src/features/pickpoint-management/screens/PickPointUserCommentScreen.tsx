import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useInsets } from '@/Components/screen/useInsets';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { AppText } from '@/UIKit/AppText';
import { EmployeeLine } from '../components/rating/EmployeeLine';
import { cardStyles, DisputeButton, PersonIcon, Rate, Tags } from '../components/rating/feedbackParts';
import { PhotoViewerModal } from '../components/rating/PhotoViewerModal';

export const PickPointUserCommentScreen = observer(() => {
  const feedback = useStore().pickPointRateUiStore.selectedFeedback;
  const photos = feedback.photos ?? [];
  const { bottom } = useInsets();
  const [viewer, setViewer] = useState({ visible: false, initialIndex: 0 });

  return (
    <View style={[styles.page, { paddingBottom: bottom + 16 }]}>
      <View style={[cardStyles.card, styles.card]}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={cardStyles.row}>
            <View style={styles.origin}>
              <AppText fontWeight={600}>{feedback.rateDt}</AppText>
              {feedback.isUserEmployee && (
                <View style={styles.chip}>
                  <PersonIcon />
                  <AppText>Оценил сотрудник</AppText>
                </View>
              )}
            </View>
            <Rate rating={feedback.stars} weight={feedback.weight} />
          </View>
          {!!feedback.employeeId && <EmployeeLine key={feedback.id} employeeId={feedback.employeeId} />}
          <Tags reasons={feedback.reasons} />
          <AppText style={styles.comment}>{feedback.comment}</AppText>
          {photos.length > 0 && (
            <ScrollView horizontal contentContainerStyle={styles.thumbnails}>
              {[...photos.entries()].map(([place, address]) => (
                <Pressable
                  key={place}
                  accessibilityRole="button"
                  accessibilityLabel={`Фото ${place + 1}`}
                  onPress={() => setViewer({ visible: true, initialIndex: place })}
                >
                  <Image accessibilityLabel="" source={address} style={styles.thumbnail} />
                </Pressable>
              ))}
            </ScrollView>
          )}
        </ScrollView>
      </View>
      <DisputeButton feedback={feedback} />
      <PhotoViewerModal {...viewer} photos={photos} onClose={() => setViewer({ ...viewer, visible: false })} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', gap: 16, padding: 16, backgroundColor: colors.white },
  card: { flexShrink: 1 },
  content: { gap: 12 },
  origin: { alignItems: 'flex-start', gap: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: colors.grayBackground,
  },
  comment: { minHeight: 75 },
  thumbnails: { gap: 8 },
  thumbnail: { width: 84, height: 84, borderRadius: 12 },
});
