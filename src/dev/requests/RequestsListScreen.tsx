import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { EmptyList } from '@/Components/lists/EmptyList';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { LongList } from '@/Components/lists/LongList';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useStore } from '@/stores/context';
import { RequestDetails } from './RequestDetails';
import { RequestSummary } from './RequestSummary';
import { type RecordedRequest, recorder } from './recorder';

export const RequestsListScreen = observer(function RequestsListScreen() {
  const [chosen, setChosen] = useState<RecordedRequest>();
  const { requests } = recorder;
  // A sign-out locks the list but leaves its route open.
  if (!useStore().appSettings.requestsListAvailable) return <EmptyList text="Доступ к списку запросов закрыт" />;

  return (
    <View style={styles.fill}>
      <View style={styles.fill} aria-hidden={Boolean(chosen)}>
        <LongList
          data={requests}
          keyExtractor={({ id }) => String(id)}
          ItemSeparatorComponent={ListItemSeparator}
          ListEmptyComponent={<EmptyList text="Запросов пока нет" />}
          renderItem={({ item }) => (
            <Pressable accessibilityRole="button" onPress={() => setChosen(item)}>
              <RequestSummary request={item} lines={2} />
            </Pressable>
          )}
        />
      </View>
      {chosen && (
        <BaseScreen
          disableScroll
          hideFreeSpaceHeight
          noHorizontalPadding
          noVerticalPadding
          style={StyleSheet.absoluteFill}
          actions={<AppButton type="secondary" size="full" title="К списку" onPress={() => setChosen(undefined)} />}
        >
          <RequestDetails request={requests.find(({ id }) => id === chosen.id) ?? chosen} />
        </BaseScreen>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
