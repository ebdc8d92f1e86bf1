import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossIcon } from '@/Components/icons/vectors';
import { useInsets } from '@/Components/screen/useInsets';
import { ModalWindow } from '@/Components/sheets/ModalWindow';
import { Pager } from '@/Components/tabs/Pager';
import { colors } from '@/helpers/colors';
import { AppText } from '@/UIKit/AppText';

type Props = { photos: readonly string[]; initialIndex: number; onClose: () => void };

export function PhotoViewerModal({ visible, ...viewer }: Props & { visible: boolean }) {
  return (
    <ModalWindow visible={visible} animationType="slide" onRequestClose={viewer.onClose}>
      <Viewer {...viewer} />
    </ModalWindow>
  );
}

/** Mounted anew for each opening, so the counter starts at the tapped photo. */
function Viewer({ photos, initialIndex, onClose }: Props) {
  const [index, setIndex] = useState(initialIndex);
  const { top } = useInsets();
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.viewer, { paddingTop: top }]}>
      <View style={styles.header}>
        <Pressable accessibilityRole="button" accessibilityLabel="Закрыть" onPress={onClose} style={styles.close}>
          <CrossIcon color={colors.black} />
        </Pressable>
        <AppText fontWeight={500} style={styles.counter}>{`${index + 1} из ${photos.length}`}</AppText>
      </View>
      <Pager
        count={photos.length}
        initialIndex={initialIndex}
        onPageChange={setIndex}
        renderPage={(page) => (
          <Image accessibilityLabel={`Фото ${page + 1}`} source={photos[page]} contentFit="contain" style={styles.photo} />
        )}
        style={{ height: height * 0.8 }}
      />
    </View>
  );
}

const CLOSE_SIZE = 44;

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: '#1F1924' },
  header: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  close: {
    width: CLOSE_SIZE,
    height: CLOSE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CLOSE_SIZE / 2,
    backgroundColor: colors.gallery,
  },
  counter: { flex: 1, marginRight: CLOSE_SIZE, fontSize: 17, color: colors.white, textAlign: 'center' },
  photo: { flex: 1 },
});
