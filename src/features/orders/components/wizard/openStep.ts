import { navigate } from '@/navigation/ref';
import { Screens, Titles } from '@/navigation/screens';

const SUBTITLES = {
  [Screens.RequirementsFamiliarizationStep]: 'Знакомство с требованиями',
  [Screens.PickPointLocationStep]: 'Расположение ПВЗ',
  [Screens.WorkingConditionsStep]: 'Условия работы ПВЗ',
  [Screens.PhotosUploadingStep]: 'Загрузка файлов',
};

export const openStep = (step: keyof typeof SUBTITLES) => navigate(step, { title: Titles[step], subTitle: SUBTITLES[step] });
