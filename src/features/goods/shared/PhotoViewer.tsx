import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconClose } from '@/Components/icons';
import { useInsets } from '@/Components/screen/useInsets';
import { ModalWindow } from '@/Components/sheets/ModalWindow';
import { Pager } from '@/Components/tabs/Pager';
import { colors } from '@/helpers/colors';

interface Props {
  visible: boolean;
  count: number;
  renderSlide: (index: number) => ReactNode;
  onClose: () => void;
}

const CLOSING_DISTANCE = 50;
const SIDEWAYS_TOLERANCE = 10;
const DOTS = { color: colors.white, size: 8 };

/** In a browser a click inside a modal window also reaches the row that the window is declared in. */
const keepClicks: object = { onClick: (event: GestureResponderEvent) => event.stopPropagation() };

export function PhotoViewer({ visible, count, renderSlide, onClose }: Props) {
  const { top, bottom } = useInsets();
  const start = useRef<{ pageX: number; pageY: number }>(undefined);

  const closeOnSwipe = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    if (!touches[0]) return;
    const { pageX, pageY } = touches[0];
    start.current ??= { pageX, pageY };
    if (Math.abs(pageY - start.current.pageY) > CLOSING_DISTANCE && Math.abs(pageX - start.current.pageX) < SIDEWAYS_TOLERANCE) onClose();
  };

  return (
    <ModalWindow visible={visible} animationType="fade" onRequestClose={onClose}>
      <View
        {...keepClicks}
        onTouchStart={() => (start.current = undefined)}
        onTouchMove={closeOnSwipe}
        style={[styles.viewer, { paddingBottom: bottom }]}
      >
        <Pager count={count} renderPage={renderSlide} dots={DOTS} style={styles.pager} />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Закрыть"
          onPress={onClose}
          style={[styles.close, { top: top + 12 }]}
        >
          <Image source={IconClose} tintColor={colors.white} style={styles.cross} />
        </TouchableOpacity>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: '#000000' },
  pager: { flex: 1 },
  close: { position: 'absolute', right: 12, padding: 10, borderRadius: 24, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  cross: { width: 28, height: 28 },
});
