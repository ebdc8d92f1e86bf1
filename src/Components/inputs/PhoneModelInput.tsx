import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { AppCountryPhoneViewModel } from '@/helpers/AppCountryPhoneViewModel';
import { CountryPhoneInput, type CountryPhoneInputProps } from './CountryPhoneInput';

type Props = Pick<CountryPhoneInputProps, 'disable' | 'style'> & { model: AppCountryPhoneViewModel };

export const PhoneModelInput = observer(function PhoneModelInput({ model, disable, style }: Props) {
  return (
    <CountryPhoneInput
      phone={model.phone}
      country={model.selectedCountry.country}
      phonePrefix={model.phonePrefix}
      setPhone={model.setPhone}
      setSelectedCountry={model.setSelectedCountry}
      disable={disable}
      style={[styles.input, style]}
    />
  );
});

const styles = StyleSheet.create({ input: { width: '100%', marginTop: 20 } });
