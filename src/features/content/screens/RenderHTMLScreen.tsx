import { type RouteProp, useRoute } from '@react-navigation/native';
import { PageScreen } from '@/Components/screen/PageScreen';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';

export function RenderHTMLScreen() {
  const { html } = useRoute<RouteProp<ParamList, typeof Screens.renderHTMLScreen>>().params;
  return <PageScreen source={{ html }} />;
}
