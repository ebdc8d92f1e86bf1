import { ScrollView, StyleSheet, View } from 'react-native';
import { DatePicker } from '@/Components/inputs/DatePicker';
import { AppText } from '@/Components/text/AppText';
import { colors } from '@/helpers/colors';
import { rowStyles } from '../rowStyles';

export function Filters({ date, address, onChangeDate }: { date: Date; address?: string; onChangeDate: (date: Date) => void }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={[rowStyles.row, rowStyles.line]}
    >
      <DatePicker value={date} onChangeDate={onChangeDate} />
      <View style={styles.pill}>
        <AppText white style={rowStyles.small}>
          {address}
        </AppText>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  pill: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 20, backgroundColor: colors.primary },
});
