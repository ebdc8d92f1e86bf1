import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { AppButton2 } from '@/Components/buttons/AppButton2';
import { MODALS, useCustomModalStore } from '@/helpers/modalQueue';
import type { DefectType } from '@/stores/enums';
import type { Goods } from '@/stores/goods/Goods';

export interface DefectBtnProps {
  goods?: Goods;
  type?: DefectType;
  style?: StyleProp<ViewStyle>;
}

export const DefectBtn = observer(function DefectBtn({ goods, type, style }: DefectBtnProps) {
  const { addModalToQueue } = useCustomModalStore();
  if (goods?.isDefectMark) return null;
  return (
    <AppButton2 color="danger" style={style} onPress={() => addModalToQueue(MODALS.DEFECT_MODAL, 'bottomSheet', { goods, type })}>
      Отметить как брак
    </AppButton2>
  );
});
