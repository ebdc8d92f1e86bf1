import { observer } from 'mobx-react-lite';
import { Fragment, useState } from 'react';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { NoRows } from '@/Components/lists/NoRows';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { TabPane } from '@/Components/tabs/TabPane';
import { Tabs } from '@/Components/tabs/Tabs';
import { reportFailure } from '@/helpers/reportFailure';
import { useStore } from '@/stores/context';
import { BarCode } from '../components/acceptance/BarCode';
import { List } from '../components/acceptance/List';
import { boxRows } from '../components/acceptance/valueRows';

enum ETabs {
  information = 'ИНФОРМАЦИЯ',
  detalization = 'ДЕТАЛИЗАЦИЯ',
}

export const AcceptanceStatisticsBarCodesScreen = observer(function AcceptanceStatisticsBarCodesScreen() {
  const store = useStore().acceptanceStatisticsV2UiStore;
  const { listBarCodes, boxFromList, statistic, loadingBoxInfo } = store;
  const [tab, setTab] = useState(ETabs.information);

  return (
    <BaseScreen noHorizontalPadding noVerticalPadding showSpinner={loadingBoxInfo}>
      <NoRows failed={store.codesFailed} onRetry={() => store.reloadBarCodes().catch(reportFailure)}>
        <Tabs invertStyle scrollable={false} selectedKey={tab} onSelected={setTab}>
          <TabPane itemKey={ETabs.information} tab={ETabs.information}>
            <List rows={boxRows(boxFromList, listBarCodes, statistic.currency)} />
          </TabPane>
          <TabPane itemKey={ETabs.detalization} tab={ETabs.detalization}>
            {listBarCodes.list.map((code, index) => (
              <Fragment key={code.scannedCode}>
                {index > 0 && <ListItemSeparator />}
                <BarCode code={code} currency={statistic.currency} />
              </Fragment>
            ))}
          </TabPane>
        </Tabs>
      </NoRows>
    </BaseScreen>
  );
});
