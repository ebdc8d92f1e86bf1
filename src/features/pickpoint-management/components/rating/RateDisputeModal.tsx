import { StyleSheet, View } from 'react-native';
import { customModalStore, MODALS } from '@/helpers/modalQueue';
import { useStore } from '@/stores/context';
import { AppButton } from '@/UIKit/AppButton';
import { AppText } from '@/UIKit/AppText';

export function RateDisputeModal() {
  const { pickPointRateUiStore: store } = useStore();
  return (
    <>
      <AppText fontWeight={500} style={styles.question}>
        Создать тикет по оспариванию оценки?
      </AppText>
      <View style={styles.answers}>
        <AppButton
          buttonType="secondary"
          style={styles.answer}
          onPress={() => customModalStore.changeModalStatusToClose(MODALS.RATE_DISPUTE_MODAL)}
        >
          Отменить
        </AppButton>
        <AppButton style={styles.answer} onPress={() => void store.disputeSelected()}>
          Создать
        </AppButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 8, marginBottom: 20, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  answers: { flexDirection: 'row', gap: 8 },
  answer: { flex: 1, paddingHorizontal: 8 },
});
