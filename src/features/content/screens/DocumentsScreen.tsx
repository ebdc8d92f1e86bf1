import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { TabPane } from '@/Components/tabs/TabPane';
import { Tabs } from '@/Components/tabs/Tabs';
import { useStore } from '@/stores/context';
import { DocumentsTab } from '../components/documents/DocumentsTab';
import { OfferAcceptanceTab } from '../components/documents/OfferAcceptanceTab';
import { OfferHistoryTab } from '../components/documents/OfferHistoryTab';
import { DocumentsTabs } from '../stores/DocumentsUiStore';

export const DocumentsScreen = observer(function DocumentsScreen() {
  const store = useStore().documentsUiStore;
  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding>
      <Tabs
        invertStyle
        scrollable={false}
        numberOfLines={2}
        textStyle={styles.title}
        selectedKey={store.selectedTab}
        onSelected={(tab) => store.setSelectedTab(tab)}
      >
        <TabPane itemKey={DocumentsTabs.documents} tab="Док-ты">
          <DocumentsTab />
        </TabPane>
        <TabPane itemKey={DocumentsTabs.offer} tab="Оферта">
          <OfferAcceptanceTab />
        </TabPane>
        <TabPane itemKey={DocumentsTabs.offerHistory} tab="Архив">
          <OfferHistoryTab />
        </TabPane>
      </Tabs>
    </BaseScreen>
  );
});

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
