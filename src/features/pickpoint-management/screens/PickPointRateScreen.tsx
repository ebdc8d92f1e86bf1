import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useStore } from '@/stores/context';
import { PickPointRateFeedbacks } from '../components/rating/PickPointRateFeedbacks';
import { TabSwitcherWrapper } from '../shared/TabSwitcherWrapper';
import { PickPointRateChartScreen } from './PickPointRateChartScreen';

const TABS = [
  { id: 0, title: 'Отзывы', content: <PickPointRateFeedbacks /> },
  { id: 1, title: 'Статистика', content: <PickPointRateChartScreen /> },
];

export const PickPointRateScreen = observer(() => {
  const { pickPointRateUiStore: store } = useStore();
  const [activeId, setActiveId] = useState(0);
  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding showSpinner={store.loading && store.feedbackItems.length === 0}>
      <View style={styles.tabs}>
        <TabSwitcherWrapper tabs={TABS} onPress={setActiveId} />
      </View>
      <View style={styles.panes}>
        {TABS.map(({ id, content }) => (
          <View key={id} aria-hidden={id !== activeId} style={[StyleSheet.absoluteFill, id !== activeId && styles.hidden]}>
            {content}
          </View>
        ))}
      </View>
    </BaseScreen>
  );
});

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 16, paddingVertical: 12 },
  panes: { flex: 1 },
  // Keeps its size, or the virtual list would lose its place.
  hidden: { zIndex: -1, opacity: 0, pointerEvents: 'none' },
});
