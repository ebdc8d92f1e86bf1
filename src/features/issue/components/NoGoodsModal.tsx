import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/AppButton';
import { AppText } from '@/Components/AppText';
import { ModalWindow } from '@/Components/ModalWindow';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { isAndroid } from '@/platform/os';

export interface NoGoodsModalProps {
  isVisible: boolean;
  onHide: () => void;
  setPackagesModalVisible: (visible: boolean) => void;
}

export function NoGoodsModal({ isVisible, onHide, setPackagesModalVisible }: NoGoodsModalProps) {
  const wantsPackages = useRef(false);

  const onHidden = () => {
    if (wantsPackages.current) setPackagesModalVisible(true);
    wantsPackages.current = false;
  };
  const sellPackages = () => {
    wantsPackages.current = true;
    onHide();
    // iOS opens no window while another closes; Android does, and never reports the end.
    if (isAndroid) onHidden();
  };

  return (
    <ModalWindow visible={isVisible} animationType="fade" onRequestClose={onHide} onDismiss={onHidden}>
      <View style={[styles.backdrop, globalsStyles.centered]}>
        <Pressable accessible={false} tabIndex={-1} onPress={onHide} style={StyleSheet.absoluteFill} />
        <View style={styles.box}>
          <AppText bold style={styles.title}>
            Товары не найдены
          </AppText>
          <AppText style={styles.text}>Товаров на данном ПВЗ не найдено. Хотите выдать пакеты?</AppText>
          <AppButton type="primary" size="full" title="Выдать пакеты" onPress={sellPackages} />
          <AppButton type="gray" size="full" title="Отмена" onPress={onHide} />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, padding: 24, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  box: { width: '100%', maxWidth: 400, padding: 20, borderRadius: 16, backgroundColor: colors.white },
  title: { fontSize: rem(1.8), color: colors.black, textAlign: 'center' },
  text: { marginTop: 8, marginBottom: 16, fontSize: rem(1.4), color: colors.black, textAlign: 'center' },
});
