import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PhotoType } from '@/api/PhotoType';
import { FilesInput } from '@/Components/files/FilesInput';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { LabelledValue } from '@/Components/text/LabelledValue';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { Notice } from '@/Components/text/Notice';
import { formatNumber } from '@/helpers/format';
import { useStore } from '@/stores/context';
import { CurrencyFromCountry, FileEntityType, LotStatus } from '@/stores/enums';
import { SellPickPointDescription } from '../components/sale/SellPickPointDescription';
import { SellPickPointModalWithConditions } from '../components/sale/SellPickPointModalWithConditions';
import { useUploadFiles } from '../shared/useUploadFiles';
import { Sale } from '../stores/Sale';

const MAX_PHOTOS = 6;

export const SellPickPointScreen = observer(() => {
  const { pickPointsUiStore } = useStore();
  const [sale] = useState(() => new Sale(pickPointsUiStore.selectedPickPoint ?? pickPointsUiStore.currentPickPoint));
  const { point, lotMediaUrls } = sale;
  const { upload } = useUploadFiles(point.id, FileEntityType.pickPoint);
  useEffect(() => void sale.load(), [sale]);
  const cover = point.photos.find(({ type }) => type === PhotoType.generalPhoto) ?? point.photos[0];

  return (
    <BaseScreen
      titleBtn="Выставить на аукцион"
      onPressBtn={sale.canCreate ? () => sale.askToCreate(upload) : undefined}
      disableBtn={sale.isBusy}
      showSpinner={sale.isBusy}
    >
      {!!cover?.url && <Image accessibilityLabel="Фото ПВЗ" source={cover.url} style={styles.cover} />}
      {sale.status === LotStatus.sale && <Notice>Этот ПВЗ уже выставлен на продажу на аукционе!</Notice>}
      {sale.status === LotStatus.sold && (
        <MsgAlert type="warn" highlight style={styles.block}>
          Этот ПВЗ продан на аукционе!
        </MsgAlert>
      )}
      {(sale.canCreate || lotMediaUrls.length > 0) && (
        <>
          <Header level="second" style={styles.block}>
            Дополнительные фотографии ПВЗ
          </Header>
          <FilesInput
            max={MAX_PHOTOS}
            readonly={!sale.canCreate}
            filePaths={sale.canCreate ? sale.photoPaths : lotMediaUrls}
            setFilePaths={sale.setPhotoPaths}
            style={styles.photos}
          />
        </>
      )}
      <Amounts sale={sale} />
      <SellPickPointDescription point={point} />
      <SellPickPointModalWithConditions isOpen={sale.areConditionsOpen} onClose={() => sale.setConditionsOpen(false)} />
    </BaseScreen>
  );
});

const Amounts = observer(({ sale }: { sale: Sale }) => {
  const { lot } = sale;
  if (lot) {
    const money = (amount: number) => `${formatNumber(amount)} ${CurrencyFromCountry[lot.pickpoint?.country ?? ''] ?? ''}`;
    return (
      <>
        <LabelledValue label="Стартовая цена:">{money(lot.startPrice)}</LabelledValue>
        <LabelledValue label="Стоимость аренды помещения:">{money(lot.rent)}</LabelledValue>
      </>
    );
  }
  return (
    <>
      <Description>Суммы необходимо указывать в местной валюте</Description>
      <FromItem label="Стартовая цена" readonly={!sale.canCreate} valid={sale.canCreate ? [sale.startPriceCheck] : []}>
        <AppTextInput keyboardType="numeric" placeholder="200 000" value={sale.startPrice} onChangeText={sale.setStartPrice} />
      </FromItem>
      <FromItem label="Стоимость аренды помещения" readonly={!sale.canCreate} valid={sale.canCreate ? [sale.rentCheck] : []}>
        <AppTextInput keyboardType="numeric" placeholder="100 000" value={sale.rent} onChangeText={sale.setRent} />
      </FromItem>
    </>
  );
});

const styles = StyleSheet.create({
  cover: { height: 200, marginTop: -24, marginHorizontal: -16 },
  block: { marginTop: 16 },
  photos: { marginTop: 8 },
});
