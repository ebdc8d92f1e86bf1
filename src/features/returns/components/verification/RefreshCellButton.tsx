import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { otherCellOffer } from '../../stores/cellChoice';

interface Props {
  usedCellsArr: readonly number[];
  everyGoodValidated: boolean;
  onPress: () => void;
}

const LAST_CHANGES: Record<number, { text: string; color: string } | undefined> = {
  2: { text: '2 попытки', color: colors.warning },
  1: { text: '1 попытка', color: colors.critical },
};

export const RefreshCellButton = observer(function RefreshCellButton({ usedCellsArr, everyGoodValidated, onPress }: Props) {
  const buyers = useStore().transferScreenUiStore.groupedCurrentGoods.length;
  const { noCells, exhausted, changesLeft } = otherCellOffer(usedCellsArr.length, buyers);
  const disabled = exhausted || everyGoodValidated;
  const warning = noCells ? undefined : LAST_CHANGES[changesLeft];

  return (
    <Pressable accessibilityRole="button" disabled={disabled} onPress={onPress} style={styles.button}>
      <AppText bold selectable={false} style={[styles.text, disabled && styles.disabled]}>
        {noCells ? 'Нет доступных ячеек' : 'Другая ячейка'}
        {warning && '. '}
        <AppText selectable={false} style={!disabled && { color: warning?.color }}>
          {warning?.text}
        </AppText>
      </AppText>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: { alignSelf: 'center', padding: 12 },
  text: { fontSize: rem(1.5), color: colors.primary },
  disabled: { color: colors.grayMute },
});
