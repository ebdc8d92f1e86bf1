import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ListItem } from '@/Components/lists/ListItem';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { useStore } from '@/stores/context';
import type { BuyerGroup } from '@/stores/goods/groupByBuyer';
import { TabList } from './TabList';

/** The title of a day, or a buyer under it. */
type Row = { title: string; group?: BuyerGroup };

const keyOf = ({ title, group }: Row, index: number) => (group ? `${title} ${group.user.id || `#${index}`}` : title);
const kindOf = ({ group }: Row) => (group ? 'buyer' : 'title');

const renderRow = ({ item: { title, group } }: { item: Row }) =>
  group ? (
    <IssuedItem name={group.user.name} formattedPhone={group.user.formattedPhone} count={group.goods.length} />
  ) : (
    <ListHeaderItem text={title} />
  );

export const IssuedTab = observer(function IssuedTab() {
  const sections = useStore().goodsScreenUiStore.groupDateAndUser;
  const rows = sections.flatMap(({ title, data }): Row[] => [{ title }, ...data.map((group) => ({ title, group }))]);
  return <TabList data={rows} keyExtractor={keyOf} getItemType={kindOf} renderItem={renderRow} />;
});

type IssuedItemProps = { name: string; formattedPhone: string; count: number };

const IssuedItem = memo(function IssuedItem({ name, formattedPhone, count }: IssuedItemProps) {
  return <ListItem mainText={name} subText={formattedPhone} hint={`Товаров: ${count}`} />;
});

function ListHeaderItem({ text }: { text: string }) {
  return (
    <AppText bold primary accessibilityRole="header" style={styles.title}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4, fontSize: rem(1.5) } });
