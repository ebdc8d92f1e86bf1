import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { CountryPhoneInput } from '@/Components/inputs/CountryPhoneInput';
import type { AppCountryPhoneViewModel } from '@/helpers/AppCountryPhoneViewModel';

export const PhoneModelInput = observer(function PhoneModelInput({ model }: { model: AppCountryPhoneViewModel }) {
  return (
    <CountryPhoneInput
      phone={model.phone}
      country={model.selectedCountry.country}
      phonePrefix={model.phonePrefix}
      setPhone={model.setPhone}
      setSelectedCountry={model.setSelectedCountry}
      style={styles.input}
    />
  );
});

const styles = StyleSheet.create({ input: { width: '100%', marginTop: 20 } });
