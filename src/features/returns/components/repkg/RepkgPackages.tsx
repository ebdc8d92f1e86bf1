import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppButton2 } from '@/Components/buttons/AppButton2';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { GoodsPhotos } from '@/features/goods/shared/GoodsPhotos';
import { colors } from '@/helpers/colors';
import { showAlert } from '@/platform/alert';
import { useStore } from '@/stores/context';
import { RepkgStep } from '../../stores/enums';

export const RepkgPackages = observer(function RepkgPackages() {
  const store = useStore().repkgUiStore;

  const confirm = () =>
    showAlert(
      'Cейф-пакет',
      `Выбрать ${store.selectedPackageName} сейф-пакет?`,
      [
        { text: 'OK', onPress: () => store.setStep(RepkgStep.second) },
        { text: 'Отмена', style: 'cancel' },
      ],
      { cancelable: true },
    );

  return (
    <>
      <View accessibilityRole="radiogroup" style={styles.row}>
        {store.packages.map(({ type, name, nm }) => (
          <RepkgPackage
            key={type}
            name={name}
            nm={nm}
            checked={type === store.selectedPackage}
            onPress={() => store.setSelectedPackage(type)}
          />
        ))}
      </View>
      <AppButton2 onPress={confirm}>Сделано</AppButton2>
    </>
  );
});

function RepkgPackage({ name, nm, checked, onPress }: { name: string; nm: number; checked: boolean; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="radio" accessibilityLabel={name} aria-checked={checked} onPress={onPress} style={styles.tile}>
      <GoodsPhotos
        disableTouch
        vendorCode={nm}
        picsCnt={1}
        borderColor={checked ? colors.primary : undefined}
        imgWrapperStyle={styles.photo}
      />
      <AppText numberOfLines={2} selectable={false} style={styles.name}>
        {name}
      </AppText>
      <RepkgRadioButton checked={checked} />
    </Pressable>
  );
}

function RepkgRadioButton({ checked }: { checked: boolean }) {
  return <View style={[styles.mark, checked && styles.checkedMark]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  tile: { flex: 1, alignItems: 'center', gap: 6 },
  photo: { width: '100%' },
  name: { fontSize: rem(1.4), color: colors.black, textAlign: 'center' },
  mark: { width: 20, height: 20, borderWidth: 2, borderColor: colors.gray, borderRadius: 10 },
  checkedMark: { borderColor: colors.primary, backgroundColor: colors.primary },
});
