import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { showError } from '@/helpers/messages';
import { MODALS, useCustomModalStore } from '@/helpers/modalQueue';
import { appManifest } from '@/platform/manifest';
import { useStore } from '@/stores/context';
import { isRightPassword } from './isRightPassword';

export function RequestsListPasswordModal() {
  const { appSettings } = useStore();
  const { deleteModalFromQueue } = useCustomModalStore();
  const [typed, setTyped] = useState('');

  function confirm() {
    if (isRightPassword(typed, appManifest.requestsListPassword)) {
      appSettings.setRequestsListAvailable();
      appSettings.clearRequestsListOpenTries();
    } else {
      showError('НЕВЕРНЫЙ ПАРОЛЬ!! УХОДИТЕ!!');
      appSettings.increaseRequestsListOpenTries();
    }
    deleteModalFromQueue(MODALS.REQUEST_LIST_PASSWORD_MODAL);
  }

  return (
    <View style={styles.column}>
      <AppText bold dark style={styles.title}>
        Введите пароль для доступа к разделу просмотра запросов
      </AppText>
      <AppTextInput accessibilityLabel="Пароль" secureTextEntry autoCapitalize="none" value={typed} onChangeText={setTyped} />
      <AppButton type="primary" title="ПОДТВЕРДИТЬ" onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  title: { fontSize: rem(1.6), textAlign: 'center' },
});
