import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';

/** Says where the push with a confirmation code arrives. */
export function CodeValidateInfo() {
  return (
    <View style={styles.block}>
      <AppText>Уведомление придет в:</AppText>
      <AppText bold>- клиентское приложение Orvellamark</AppText>
      <AppText>или</AppText>
      <AppText bold>- приложение RARover</AppText>
      <AppText danger style={styles.warning}>
        Обращаем Ваше внимание, что PUSH-уведомления{' '}
        <AppText danger bold>
          должны быть включены
        </AppText>{' '}
        на устройстве и в приложениях.
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginVertical: 16, gap: 2 },
  warning: { marginTop: 10 },
});
