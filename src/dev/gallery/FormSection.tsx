import { useState } from 'react';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { showInfo } from '@/helpers/messages';
import { getRequiredError, ValidateFormService } from '@/helpers/validation';

export function FormSection() {
  const [name, setName] = useState('');
  const [city, setCity] = useState('');
  const rules = { name: getRequiredError(name), city: getRequiredError(city) };

  const send = () => {
    const errors = [...rules.name, ...rules.city].filter(({ invalid }) => invalid).map(({ error }) => error);
    if (new ValidateFormService().hasErrors(errors, 'заполнения формы')) showInfo('Форма отправлена', 'success');
  };

  return (
    <>
      <FromItem label="Имя" valid={rules.name}>
        <AppTextInput value={name} onChangeText={setName} />
      </FromItem>
      <FromItem label="Город" valid={rules.city} questionTitle="Город" questionMassage="Где находится пункт выдачи">
        <AppTextInput value={city} onChangeText={setCity} />
      </FromItem>
      <AppButton type="primary" title="Отправить" onPress={send} />
    </>
  );
}
