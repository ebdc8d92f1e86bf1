import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { isIOS } from '@/platform/os';
import { indentJson } from './indentJson';
import { RequestSummary } from './RequestSummary';
import type { RecordedRequest } from './recorder';

function Section({ title, text }: { title: string; text?: string }) {
  if (!text) return null;
  return (
    <View style={styles.section}>
      <AppText bold dark style={styles.title}>
        {title}
      </AppText>
      <AppText dark style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

export const RequestDetails = memo(function RequestDetails({ request }: { request: RecordedRequest }) {
  const { sent, answer, failure } = request;
  return (
    <ScrollView>
      <RequestSummary request={request} />
      <Section title="Заголовки запроса" text={sent.headers.join('\n')} />
      <Section title="Тело запроса" text={indentJson(sent.body)} />
      <Section title="Ошибка" text={failure} />
      <Section title="Заголовки ответа" text={answer?.headers.join('\n')} />
      <Section title="Тело ответа" text={answer && indentJson(answer.body)} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  section: { gap: 6, paddingHorizontal: 16, paddingVertical: 8 },
  title: { fontSize: rem(1.4) },
  text: {
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.grayBackground,
    fontFamily: isIOS ? 'Menlo' : 'monospace',
    fontSize: rem(1.2),
  },
});
