import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { QuestionButton } from '@/Components/buttons/QuestionButton';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { rem } from '@/Components/theme';
import { InfoItem } from '@/features/acceptance/shared/InfoItem';
import { GoodImage } from '@/features/goods/shared/GoodImage';
import { GoodsIdForUser } from '@/features/goods/shared/GoodsIdForUser';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import type { Goods } from '@/stores/goods/Goods';
import { CancelReturnButton } from '../components/CancelReturnButton';
import { useReturnCheck } from '../components/useReturnCheck';

/** With `hideActions` it is a part of another screen: it has no frame and no button to cancel. */
export const ReturnFinishedScreen = observer(function ReturnFinishedScreen({ hideActions = false }: { hideActions?: boolean }) {
  const goods = useStore().transferScreenUiStore.returnGoods;
  const main = useReturnCheck();
  if (!goods) return <InfoItem>Товар не найден</InfoItem>;

  const mainButton = <AppButton type="primary" size="full" {...main} />;
  if (hideActions)
    return (
      <View style={styles.embedded}>
        <CheckedGoods compact goods={goods} />
        {mainButton}
      </View>
    );

  return (
    <BaseScreen
      hideFreeSpaceHeight
      actions={
        <>
          <CancelReturnButton />
          {mainButton}
        </>
      }
    >
      <CheckedGoods goods={goods} />
    </BaseScreen>
  );
});

const CheckedGoods = observer(function CheckedGoods({ goods, compact }: { goods: Goods; compact?: boolean }) {
  const { defectClaimApproved, claimComment, needsRepacking } = useStore().transferScreenUiStore;
  const { info } = goods;
  return (
    <View style={styles.check}>
      <BaseScreen.Header level="second" style={styles.heading}>
        Проверьте соответствие возвращаемого товара изображению
      </BaseScreen.Header>
      <GoodImage
        vendorCode={goods.vendorCode}
        picsCnt={info?.picsCnt}
        text={info?.name}
        brand={info?.brand}
        color={info?.color}
        size={info?.goodsSize}
        noReturn={info?.noReturn}
        price={goods.price}
        currency={goods.currency}
        style={[styles.goods, compact && styles.compact]}
      >
        <GoodsIdForUser fontSize={rem(1.8)}>{goods.goodsIdForUser}</GoodsIdForUser>
      </GoodImage>
      {defectClaimApproved && (
        <MsgAlert highlight styleContent={styles.claim}>
          Можно вернуть товар
          {!!claimComment && <QuestionButton title="Обратите внимание" massage={claimComment} />}
        </MsgAlert>
      )}
      {needsRepacking && (
        <AppText bold style={styles.repack}>
          ! Необходимо переупаковать
        </AppText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  embedded: { gap: 12, marginTop: 16 },
  check: { gap: 12 },
  heading: { marginTop: 0, textAlign: 'center' },
  // Narrow enough for the notes under the photo to be seen without scrolling.
  goods: { maxWidth: 260, alignSelf: 'center' },
  compact: { maxWidth: 170 },
  claim: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  repack: {
    padding: 10,
    borderRadius: 8,
    fontSize: rem(1.6),
    color: colors.primary,
    backgroundColor: colors.primaryMute,
    textAlign: 'center',
  },
});
