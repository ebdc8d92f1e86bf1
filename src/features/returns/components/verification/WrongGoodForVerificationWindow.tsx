import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { MAX_MISSES } from '../../stores/deviceCheck';

export const WrongGoodForVerificationWindow = observer(function WrongGoodForVerificationWindow() {
  const misses = useStore().transferScreenUiStore.getGoodsValidateTries;
  if (!misses) return null;
  return (
    <View style={styles.notice}>
      <AppText bold style={[styles.text, styles.critical]}>
        Просканирован неверный код
      </AppText>
      <AppText style={styles.text}>Убедитесь, что сканируете товары из указанной ячейки.</AppText>
      <AppText style={styles.text}>Три попытки сканирования неверного кода приведут к блокированию операций с этого устройства!</AppText>
      <AppText bold style={[styles.text, styles.critical]}>{`Осталось попыток: ${MAX_MISSES - misses}`}</AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  notice: { gap: 6, marginBottom: 8, padding: 12, borderWidth: 1, borderColor: colors.critical, borderRadius: 12 },
  text: { fontSize: rem(1.4), color: colors.black },
  critical: { color: colors.critical },
});
