import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStore } from '@/stores/context';
import type { Goods } from '@/stores/goods/Goods';
import { GoodsItem } from '../../shared/GoodsItem';
import { TabList } from './TabList';

const keyOf = (goods: Goods) => String(goods.id);

const renderCard = ({ item, index }: { item: Goods; index: number }) => (
  <View style={[styles.card, index === 0 && styles.first]}>
    <GoodsItem goods={item} computedStatus={false} />
  </View>
);

export const SurplusTab = observer(function SurplusTab() {
  return <TabList data={useStore().goodsScreenUiStore.currentGoods} keyExtractor={keyOf} renderItem={renderCard} />;
});

const styles = StyleSheet.create({ card: { paddingHorizontal: 16 }, first: { paddingTop: 12 } });
