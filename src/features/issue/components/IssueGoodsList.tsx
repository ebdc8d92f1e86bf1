import { Fragment } from 'react';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { GoodsItem } from '@/features/goods/shared/GoodsItem';
import type { Goods } from '@/stores/goods/Goods';

export function IssueGoodsList({ goods, withToggle }: { goods: readonly Goods[]; withToggle?: boolean }) {
  return goods.map((item, index) => (
    <Fragment key={item.storeId}>
      {index > 0 && <ListItemSeparator />}
      <GoodsItem goods={item} enableDeliveryFunction={withToggle} />
    </Fragment>
  ));
}
