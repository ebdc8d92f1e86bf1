import { useState } from 'react';
import { AppRadioButton } from '@/Components/inputs/AppRadioButton';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { Switch } from '@/Components/inputs/Switch';

export function ChoicesSection() {
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Checkbox checked={isOn} onChange={setIsOn} questionMassage="Приложение называет номер ячейки">
        Озвучивать ячейки при приёмке товаров и при выдаче
      </Checkbox>
      <Checkbox checked={!isOn} readonly>
        Только для чтения
      </Checkbox>
      <Checkbox circle checked={isOn} onChange={setIsOn}>
        Круглая отметка
      </Checkbox>
      <Checkbox circle checked={!isOn} accessibilityLabel="Отметка без подписи" />
      <AppRadioButton bordered label="Камера" checked={isOn} onPress={() => setIsOn(true)} />
      <AppRadioButton bordered label="Сканер" checked={!isOn} onPress={() => setIsOn(false)} />
      <AppRadioButton label="Недоступный выбор" checked disabled />
      <Switch checked={isOn} onValueChange={setIsOn}>
        Вакансия активна
      </Switch>
      <Switch checked={!isOn} onValueChange={(isOff) => setIsOn(!isOff)}>
        Вакансия скрыта
      </Switch>
      <Switch checked disabled accessibilityLabel="Недоступный переключатель" />
    </>
  );
}
