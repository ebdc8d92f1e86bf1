import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem, viewCentered } from '@/Components/theme';

export function ServiceMovedNotice() {
  return (
    <View style={viewCentered}>
      <AppText style={styles.text}>
        Для приемки, выдачи и возврата товаров скачивайте наше <AppText bold>новое мобильное приложение ZL ПВЗ.</AppText> Работа с товаром
        на вашем ПВЗ в приложении RA Rover больше не доступна.
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ text: { fontSize: rem(1.6), lineHeight: rem(2.4), textAlign: 'center' } });
