import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AppButton2 } from '@/Components/buttons/AppButton2';
import { IconPlus } from '@/Components/icons';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { PackageItem } from './PackageItem';
import { PackagesModal } from './PackagesModal';

export const PackageLines = observer(function PackageLines() {
  return useStore().giveGoodsUiStore.packageLines.map(({ type, count }) => (
    <PackageItem key={type.size} packageItem={type} count={count} />
  ));
});

export const IssuePackages = observer(function IssuePackages() {
  const store = useStore().giveGoodsUiStore;
  const [isPicking, setIsPicking] = useState(false);
  const close = () => setIsPicking(false);
  const plus = <Image source={IconPlus} tintColor={colors.black} style={styles.plus} />;

  return (
    <>
      <PackageLines />
      {store.canShowPackagesModule && (
        <AppButton2 type="stroked" color="accent" icon={plus} style={styles.add} onPress={() => setIsPicking(true)}>
          Добавить пакеты
        </AppButton2>
      )}
      <PackagesModal
        isVisible={isPicking}
        onSwipeComplete={close}
        title="Добавить пакеты в заказ"
        subtitle="Пакеты будут добавлены в заказ, их стоимость будет списана с привязанной карты клиента."
        addButtonTitle="Добавить в заказ"
        onAddPackages={(rows) => {
          store.setPackagesCount(rows);
          close();
        }}
        onClearPackages={() => {
          store.resetPackagesState();
          close();
        }}
      />
    </>
  );
});

const styles = StyleSheet.create({ add: { marginTop: 12 }, plus: { width: 20, height: 20 } });
