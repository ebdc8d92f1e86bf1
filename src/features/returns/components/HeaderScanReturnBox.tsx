import { type RouteProp, useRoute } from '@react-navigation/native';
import { HeaderBack } from '@/navigation/headers/HeaderBack';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';

export function HeaderScanReturnBox() {
  const { params } = useRoute<RouteProp<ParamList, typeof Screens.transfer>>();
  return <HeaderBack screen={params.backPage} />;
}
