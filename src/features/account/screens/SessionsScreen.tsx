import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { AppButton2 } from '@/Components/buttons/AppButton2';
import { IconEmptySearch, IconSessionDelete } from '@/Components/icons';
import { AppRefreshControl } from '@/Components/lists/AppRefreshControl';
import { EmptyList } from '@/Components/lists/EmptyList';
import { LongList } from '@/Components/lists/LongList';
import { Spinner } from '@/Components/screen/Spinner';
import { AppText } from '@/Components/text/AppText';
import { Header } from '@/Components/text/Header';
import { globalsStyles } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { showAlert } from '@/platform/alert';
import { hitSlop } from '@/platform/hitSlop';
import { useStore } from '@/stores/context';
import { SessionAddDevice } from '../components/sessions/SessionAddDevice';
import { SessionItem } from '../components/sessions/SessionItem';
import type { Session } from '../stores/Session';

const confirm = (question: string, onPress: () => unknown) =>
  showAlert(
    question,
    undefined,
    [
      { text: 'НЕТ', style: 'cancel' },
      { text: 'ДА', onPress },
    ],
    { cancelable: false },
  );

export const SessionsScreen = observer(function SessionsScreen() {
  const { sessionsUiStore: store } = useStore();
  useEffect(() => void store.loadSessions(), [store]);

  if (store.loading && store.sessions.length === 0)
    return (
      <View style={[styles.fill, globalsStyles.centered]}>
        <Spinner size={48} />
      </View>
    );

  return (
    <View style={styles.fill}>
      <LongList
        data={store.otherSessions}
        keyExtractor={({ sessionId }) => String(sessionId)}
        renderItem={({ item }) => <OtherSession session={item} />}
        ListHeaderComponent={<ListHead />}
        contentContainerStyle={styles.content}
        refreshControl={<AppRefreshControl refreshing={store.loading} onRefresh={() => store.loadSessions()} />}
      />
    </View>
  );
});

const ListHead = observer(function ListHead() {
  const { sessionsUiStore: store } = useStore();
  const { activeSession, otherSessions } = store;
  return (
    <>
      {store.qrAuthAvailability && <SessionAddDevice />}
      {store.sessions.length === 0 && (
        <EmptyList source={IconEmptySearch} text="Что-то пошло не так" subText={'Сессии не найдены\nперезагрузите страницу'} />
      )}
      {activeSession && (
        <View style={styles.current}>
          <Header level="second">Это устройство</Header>
          <SessionItem session={activeSession} />
          <AppButton2
            type="stroked"
            color="danger"
            disabled={store.disableBtn}
            icon={<Image source={IconSessionDelete} style={styles.icon} />}
            onPress={() => confirm('Удалить все остальные сессии?', () => store.completeOtherSession(activeSession.sessionId))}
          >
            Завершить прочие сеансы
          </AppButton2>
        </View>
      )}
      {otherSessions.length > 0 && <Header level="second">{`Активные сеансы (${otherSessions.length})`}</Header>}
    </>
  );
});

const OtherSession = observer(function OtherSession({ session }: { session: Session }) {
  const { sessionsUiStore: store } = useStore();
  return (
    <SessionItem session={session} divided={session !== store.otherSessions.at(-1)}>
      <Pressable
        accessibilityRole="button"
        {...hitSlop(12)}
        disabled={store.disableBtn}
        onPress={() => confirm('Удалить сессию?', () => store.completeSession(session.sessionId))}
      >
        <AppText selectable={false} primary={!store.disableBtn} style={styles.link}>
          Завершить
        </AppText>
      </Pressable>
    </SessionItem>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 16 },
  current: { marginBottom: 16 },
  icon: { width: 20, height: 20 },
  link: { color: colors.grayMute },
});
