import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import type { RecordedRequest } from './recorder';

function outcomeOf({ answer, failure }: RecordedRequest) {
  if (answer) return { label: answer.status, color: answer.status < 400 ? colors.green : colors.critical };
  return failure ? { label: 'нет ответа', color: colors.critical } : { label: 'ожидание', color: colors.gray };
}

export function RequestSummary({ request, lines }: { request: RecordedRequest; lines?: number }) {
  const { method, url, startedAt, durationMs } = request;
  const { label, color } = outcomeOf(request);
  const time = dayjs(startedAt).format('HH:mm:ss');
  return (
    <View style={styles.summary}>
      <View style={styles.line}>
        <Text style={[styles.outcome, { color }]}>{`${method} ${label}`}</Text>
        <Text style={styles.time}>{durationMs === undefined ? time : `${durationMs} мс · ${time}`}</Text>
      </View>
      <Text selectable={!lines} numberOfLines={lines} style={styles.address}>
        {url}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 4, paddingHorizontal: 16, paddingVertical: 10 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  outcome: { fontSize: rem(1.4), fontWeight: 'bold' },
  time: { fontSize: rem(1.2), color: colors.gray },
  address: { fontSize: rem(1.3), color: colors.black },
});
