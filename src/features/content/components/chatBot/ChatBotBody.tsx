import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Chat } from '@/Components/chat/Chat';
import { ChatMsg } from '@/Components/chat/ChatMsg';
import { AppText } from '@/Components/text/AppText';
import { Link } from '@/Components/text/Link';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { getDate } from '@/helpers/dates';
import { useStore } from '@/stores/context';
import { shownValue } from '../../stores/chatValues';

export const ChatBotBody = observer(function ChatBotBody() {
  const entries = useStore().chatBotUiStore.history?.earlierEntries ?? [];
  const scroll = useRef<ScrollView>(null);
  const now = getDate(Date.now());

  return (
    <ScrollView
      ref={scroll}
      style={styles.body}
      contentContainerStyle={styles.content}
      onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: false })}
    >
      {[...entries.entries()].map(([place, entry]) => (
        <ChartPeriod key={place} period={now}>
          {entry.value ? <ChatMsg text={shownValue(entry)} /> : <ChatMsg me text={Link.getTextWithWebLinks(entry.description)} />}
        </ChartPeriod>
      ))}
    </ScrollView>
  );
});

function ChartPeriod({ period, children }: { period: string; children: ReactNode }) {
  return (
    <View>
      <AppText style={styles.period}>{period}</AppText>
      <Chat>{children}</Chat>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { gap: 8, padding: 16 },
  period: { textAlign: 'center', fontSize: rem(1.2), color: colors.grayText },
});
