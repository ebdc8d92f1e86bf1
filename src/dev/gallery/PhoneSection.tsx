import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CountryPhoneInput } from '@/Components/inputs/CountryPhoneInput';
import { AppText } from '@/Components/text/AppText';
import { PhoneText } from '@/Components/text/PhoneText';
import { AppCountryPhoneViewModel } from '@/helpers/AppCountryPhoneViewModel';

export const PhoneSection = observer(function PhoneSection() {
  const [model] = useState(() => new AppCountryPhoneViewModel());
  const { country } = model.selectedCountry;
  return (
    <>
      <CountryPhoneInput
        phone={model.phone}
        country={country}
        phonePrefix={model.phonePrefix}
        setPhone={model.setPhone}
        setSelectedCountry={model.setSelectedCountry}
      />
      {model.isValidPhone ? <PhoneText country={country}>{model.fullPhone}</PhoneText> : <AppText>Номер не заполнен</AppText>}
    </>
  );
});
