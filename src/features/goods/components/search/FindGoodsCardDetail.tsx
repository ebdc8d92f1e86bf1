import { useState } from 'react';
import type { FoundGoodsRecord } from '@/api/requests/boxes.types';
import { AppButton2 } from '@/Components/buttons/AppButton2';
import { GoodsCard } from '../../shared/GoodsCard';
import { GoodsItemDetails } from '../../shared/GoodsItemDetails';
import { flatGoods } from './foundGoods';

interface Props {
  item: FoundGoodsRecord;
  /** The newest entry of the item's history. */
  employee?: NonNullable<FoundGoodsRecord['statusHistory']>[number];
}

export function FindGoodsCardDetail({ item, employee }: Props) {
  const [modalVisible, setModalVisible] = useState(false);
  const goods = flatGoods(item);
  return (
    <GoodsCard
      {...goods}
      lastAction={employee?.statusName}
      employeeName={employee?.fullName}
      employeePhone={employee?.phone ? `+${employee.phone}` : undefined}
    >
      <AppButton2 type="stroked" onPress={() => setModalVisible(true)}>
        Посмотреть карточку товара
      </AppButton2>
      <GoodsItemDetails {...goods} modalVisible={modalVisible} setModalVisible={setModalVisible} />
    </GoodsCard>
  );
}
