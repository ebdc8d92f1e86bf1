import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { PROMO_SITE_URL, WEB_PORTAL_URL } from '@/helpers/outsideLinks';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert';

const hostOf = (url: string) => url.replace(/^\w+:\/\//, '').split(/[/?]/)[0];

function confirmScan() {
  showAlert(
    'Вы уверены?',
    `Сканирование QR-кода приведет к автоматическому входу в вашу учетную запись на другом устройстве. Убедитесь, что вы проходите авторизацию на сайте с адресом ${hostOf(WEB_PORTAL_URL)} или в приложении, которое загружено с сайта ${hostOf(PROMO_SITE_URL)}/apps. Если вы не уверены в безопасности QR-кода, отмените сканирование и обратитесь в службу поддержки.`,
    [
      { text: 'Авторизоваться', onPress: () => navigate(Screens.scanAuthQRScreen) },
      { text: 'Отмена', style: 'cancel' },
    ],
    { cancelable: false },
  );
}

export function SessionAddDevice() {
  return (
    <View style={styles.block}>
      <Header level="second">Подключить устройство</Header>
      <Description noMargin level="first">
        {'Вы можете зайти в приложение RA Rover в браузере или на компьютере с помощью\nQR-кода.'}
      </Description>
      <AppButton type="primary" size="full" title="Сканировать QR-код" onPress={confirmScan} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8, marginBottom: 12 } });
