import { StyleSheet } from 'react-native';
import { AppButton2 } from '@/Components/buttons/AppButton2';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { AddUserIcon, SmileIcon } from '../components/courier/icons';

export function GiveGoodsCourierFinishScreen() {
  return (
    <BaseScreen
      scrollStyle={[globalsStyles.centered, styles.column]}
      actions={<AppButton2 onPress={() => navigate(Screens.goods)}>Раздел "К выдаче"</AppButton2>}
    >
      <SmileIcon />
      <AppText bold primary style={styles.praise}>
        Отлично!
      </AppText>
      <AppText style={styles.text}>Выдача заказа успешно завершена, можно отпустить курьера.</AppText>
      <AppText bold style={[styles.text, styles.next]}>
        Что дальше?
      </AppText>
      <AppButton2 type="stroked" icon={<AddUserIcon />} onPress={() => navigate(Screens.findUserScreen)}>
        Новый клиент/курьер
      </AppButton2>
    </BaseScreen>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  praise: { fontSize: rem(3) },
  text: { fontSize: rem(1.7), lineHeight: rem(2.4), textAlign: 'center', color: colors.black },
  next: { marginTop: 24 },
});
