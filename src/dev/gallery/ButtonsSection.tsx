import { useState } from 'react';
import { View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppButton2 } from '@/Components/buttons/AppButton2';
import { AppIconButton } from '@/Components/buttons/AppIconButton';
import { QuestionButton } from '@/Components/buttons/QuestionButton';
import { AppText } from '@/Components/text/AppText';
import { layout } from './layout';

const TYPES = ['primary', 'secondary', 'gray', 'black', 'danger', 'warn', 'success', 'orange', 'backbutton', 'forwardbutton'] as const;

export function ButtonsSection() {
  const [runs, setRuns] = useState(0);
  const work = async () => {
    setRuns((count) => count + 1);
    await new Promise((resolve) => setTimeout(resolve, 1500));
  };
  const fail = async () => {
    await work();
    throw new Error('Пробный сбой');
  };

  return (
    <>
      <AppButton type="primary" title="Долгое действие" onPress={work} />
      <AppButton type="danger" title="Действие со сбоем" onPress={fail} />
      <AppText>{`Запусков: ${runs}`}</AppText>
      <View style={layout.row}>
        {TYPES.map((type) => (
          <AppButton key={type} type={type} title={type} />
        ))}
        <AppButton type="primary" title="disabled" disabled />
      </View>
      <View style={layout.onBrand}>
        <AppButton type="transparent" title="transparent" />
      </View>
      <AppButton type="secondary" title="Очень длинная надпись, которая не помещается" />
      <AppButton2>flat</AppButton2>
      <AppButton2 type="stroked" color="danger">
        stroked
      </AppButton2>
      <AppButton2 disabled>disabled</AppButton2>
      <View style={layout.row}>
        <AppIconButton icon="edit" />
        <AppIconButton icon="editPrimary" />
        <AppIconButton icon="failure" />
        <QuestionButton title="Подсказка" massage="Текст подсказки" />
        <QuestionButton link="Что это?" massage="Текст подсказки" />
      </View>
    </>
  );
}
