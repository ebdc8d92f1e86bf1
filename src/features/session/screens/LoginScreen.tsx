import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CountryPhoneInput } from '@/Components/inputs/CountryPhoneInput';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useStore } from '@/stores/context';
import { useHandleLogin } from './useHandleLogin';

export const LoginScreen = observer(function LoginScreen() {
  const { loginUiStore: store, appStore } = useStore();
  const handleLogin = useHandleLogin();
  const { abortAllRequests } = appStore;

  useEffect(() => {
    if (abortAllRequests) appStore.setAbortAllRequests(false);
  }, [appStore, abortAllRequests]);

  return (
    <BaseScreen
      header="Номер мобильного телефона"
      titleBtn="Войти"
      disableBtn={!store.phone}
      onPressBtn={handleLogin}
      showSpinner={store.loading}
    >
      <BaseScreen.Description noMargin>
        Выберите страну и введите ваш номер мобильного телефона для входа в приложение.
      </BaseScreen.Description>
      <CountryPhoneInput
        style={styles.input}
        country={store.country}
        phonePrefix={store.phonePrefix}
        phone={store.phone}
        setPhone={(phone) => store.setPhone(phone)}
        setSelectedCountry={(country) => store.setSelectedCountry(country)}
      />
    </BaseScreen>
  );
});

const styles = StyleSheet.create({ input: { marginTop: 20 } });
