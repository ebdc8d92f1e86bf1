import { observer } from 'mobx-react-lite';
import { Counter } from '@/Components/inputs/Counter';
import { CounterItem } from '@/Components/inputs/CounterItem';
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
        </TabPane>
      ))}
    </Tabs>
  );
});
