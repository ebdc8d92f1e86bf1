import { Pressable, StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { ModalWindow } from '@/Components/sheets/ModalWindow';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export interface NoGoodsModalProps {
  isVisible: boolean;
  onHide: () => void;
  setPackagesModalVisible: (visible: boolean) => void;
}

export function NoGoodsModal({ isVisible, onHide, setPackagesModalVisible }: NoGoodsModalProps) {
  const sellPackages = () => {
    onHide();
    setPackagesModalVisible(true);
  };

  return (
    <ModalWindow visible={isVisible} animationType="fade" onRequestClose={onHide}>
      <View style={[styles.backdrop, globalsStyles.centered]}>
        <Pressable accessible={false} tabIndex={-1} onPress={onHide} style={[StyleSheet.absoluteFill, styles.noOutline]} />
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
  noOutline: { outlineStyle: 'solid', outlineWidth: 0 },
  box: { width: '100%', maxWidth: 400, padding: 20, borderRadius: 16, backgroundColor: colors.white },
  title: { fontSize: rem(1.8), color: colors.black, textAlign: 'center' },
  text: { marginTop: 8, marginBottom: 16, fontSize: rem(1.4), color: colors.black, textAlign: 'center' },
});
