import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import type { IssueKind } from '../stores/issueSummary';

const TEXTS: Record<IssueKind, [before: string, stressed: string, after: string]> = {
  exchange: ['Данные товары - заказы подмены. Эту категорию товаров можно только ', 'выдать или снять с примерки', '.'],
  supplier: [
    'Данные товары - товары поставщика. Эту категорию товаров можно только ',
    'выдать вместе с заказом, снять с выдачи нельзя',
    '.',
  ],
  ordinary: [
    'Если клиент отказывается забирать или оплачивать какой-либо товар, ',
    'снимите его с выдачи',
    ' и переходите к следующему этапу.',
  ],
};

/** One paragraph, whose parts may differ in look. */
export function CounterNote({ children }: { children: ReactNode }) {
  return (
    <MsgAlert noMargin style={styles.block}>
      <AppText style={styles.text}>{children}</AppText>
    </MsgAlert>
  );
}

export function IssueNotice({ kind }: { kind: IssueKind }) {
  const [before, stressed, after] = TEXTS[kind];
  return (
    <CounterNote>
      {before}
      <AppText bold>{stressed}</AppText>
      {after}
    </CounterNote>
  );
}

const styles = StyleSheet.create({ block: { marginBottom: 12 }, text: { fontSize: rem(1.3), color: colors.black } });
