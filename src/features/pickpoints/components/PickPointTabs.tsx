import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Counter } from '@/Components/inputs/Counter';
import { CounterItem } from '@/Components/inputs/CounterItem';
import { Spinner } from '@/Components/screen/Spinner';
import { TabPane } from '@/Components/tabs/TabPane';
import { Tabs } from '@/Components/tabs/Tabs';
import { useStore } from '@/stores/context';
import { PickPointTab } from '../stores/listItems';
import { PickPointList } from './PickPointList';

export const PickPointTabs = observer(function PickPointTabs() {
  const store = useStore().pickPointsUiStore;
  const tabs = [
    { key: PickPointTab.pickPoint, title: 'ПВЗ', items: store.pickPoints },
    { key: PickPointTab.activePickPoint, title: 'Активные', items: store.activePickPoints },
    { key: PickPointTab.order, title: 'Заявки', items: store.orders },
  ];

  return (
    <Tabs invertStyle scrollable={false} selectedKey={store.tab} onSelected={(tab) => store.setTab(tab)}>
      {tabs.map(({ key, title, items }) => (
        <TabPane
          key={key}
          itemKey={key}
          tab={title}
          badge={
            <Counter>
              <CounterItem color="gray">{String(items.length)}</CounterItem>
            </Counter>
          }
        >
          <PickPointList items={items} />
          {/* Not the list's own sign: on an iPhone that one pushes the rows down, and a second tap would choose another point. */}
          {store.isChoosing() && <Spinner absolute style={styles.choosing} />}
        </TabPane>
      ))}
    </Tabs>
  );
});

const styles = StyleSheet.create({ choosing: { backgroundColor: 'transparent', pointerEvents: 'none' } });
