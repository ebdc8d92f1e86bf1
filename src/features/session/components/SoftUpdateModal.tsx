import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { MODALS, useCustomModalStore } from '@/helpers/modalQueue';
import { openUrl } from '@/platform/links';
import { getStoreInfo, type StoreInfo } from '@/services/update/storeInfo';
import { SoftUpdatePicture } from './SoftUpdatePicture';

const PICTURE_SHARE_OF_SCREEN = 0.4;

export function SoftUpdateModal() {
  const modals = useCustomModalStore();
  const { height } = useWindowDimensions();
  const [store, setStore] = useState<StoreInfo>();

  useEffect(() => {
    getStoreInfo().then(setStore, () => {});
  }, []);

  const openStore = () =>
    store &&
    openUrl(store.link).then(
      () => modals.changeModalStatusToClose(MODALS.SOFT_UPDATE_MODAL),
      () => {},
    );

  return (
    <BaseScreen noVerticalPadding hideFreeSpaceHeight titleBtn={`Перейти в ${store?.storeName ?? 'магазин'}`} onPressBtn={openStore}>
      <SoftUpdatePicture height={height * PICTURE_SHARE_OF_SCREEN} />
      <BaseScreen.Header style={styles.text}>Что-то новенькое!</BaseScreen.Header>
      <BaseScreen.Description style={styles.text}>Обновление уже в магазине приложений!</BaseScreen.Description>
      <BaseScreen.Description style={styles.text}>
        В каждой версии добавляем новый функционал и улучшаем стабильность работы
      </BaseScreen.Description>
    </BaseScreen>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
});
