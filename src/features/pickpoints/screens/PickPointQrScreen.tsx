import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { AppText } from '@/Components/text/AppText';
import { useStore } from '@/stores/context';

export const PickPointQrScreen = observer(function PickPointQrScreen() {
  const store = useStore().pickPointsUiStore;
  const code = store.selectedPickPoint?.qrCode;
  // The store's own flag falls when a reload of the list ends, maybe before the code has come.
  const [isAsking, setAsking] = useState(true);

  useEffect(() => {
    // The response policy tells of a failure.
    const asked = store.generatePickPointQR().catch(() => {});
    void asked.then(() => setAsking(false));
  }, [store]);

  return (
    <BaseScreen showSpinner={isAsking} scrollStyle={styles.centre}>
      {code ? (
        <View accessible accessibilityRole="image" accessibilityLabel="QR-код">
          <QRCode value={code} size={256} />
        </View>
      ) : (
        <AppText>Ошибка: сгенерирован пустой hash код</AppText>
      )}
    </BaseScreen>
  );
});

const styles = StyleSheet.create({ centre: { alignItems: 'center', justifyContent: 'center' } });
