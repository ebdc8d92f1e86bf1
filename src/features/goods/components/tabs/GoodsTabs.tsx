import { observer } from 'mobx-react-lite';
import { Counter } from '@/Components/inputs/Counter';
import { CounterItem } from '@/Components/inputs/CounterItem';
import { TabPane } from '@/Components/tabs/TabPane';
import { Tabs } from '@/Components/tabs/Tabs';
import { useStore } from '@/stores/context';
import { GoodsTab } from '../../shared/tabs';
import { AtPickPointTab } from '../toIssue/AtPickPointTab';
import { IssuedTab } from './IssuedTab';
import { ReturnsTab } from './ReturnsTab';
import { SurplusTab } from './SurplusTab';

const counter = (count: number) => (
  <Counter>
    <CounterItem color="white">{count}</CounterItem>
  </Counter>
);

export const GoodsTabs = observer(function GoodsTabs() {
  const { goodsScreenUiStore: store, appStore } = useStore();
  const { loading, pickPointDeliveredCount = 0, issuedCount = 0 } = store;

  return (
    <Tabs selectedKey={store.goodsTab} hideTabs={appStore.openSearch} onSelected={(tab) => store.setGoodsTab(tab)}>
      <TabPane itemKey={GoodsTab.atPickPoint} tab="К ВЫДАЧЕ" disabled={loading} badge={counter(pickPointDeliveredCount)}>
        <AtPickPointTab />
      </TabPane>
      <TabPane itemKey={GoodsTab.issued} tab="ВЫДАНО" disabled={loading} badge={issuedCount > 0 && counter(issuedCount)}>
        <IssuedTab />
      </TabPane>
      <TabPane itemKey={GoodsTab.returns} tab="ВЕРНУТЬ" disabled={loading}>
        <ReturnsTab />
      </TabPane>
      <TabPane itemKey={GoodsTab.surplus} tab="ИЗЛИШКИ" disabled={loading}>
        <SurplusTab />
      </TabPane>
    </Tabs>
  );
});
