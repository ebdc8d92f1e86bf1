import { type RouteProp, useRoute } from '@react-navigation/native';
import { PageScreen } from '@/Components/screen/PageScreen';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';
import { answerPage } from '../shared/answerPage';

export function QuestionScreen() {
  const { html } = useRoute<RouteProp<ParamList, typeof Screens.question>>().params;
  return <PageScreen source={{ html: answerPage(html) }} />;
}
