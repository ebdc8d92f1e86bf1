import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { FoundGoodsRecord } from '@/api/requests/boxes.types';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { AppRefreshControl } from '@/Components/lists/AppRefreshControl';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { LongList } from '@/Components/lists/LongList';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { FindGoodsCard } from '../components/search/FindGoodsCard';
import { flatGoods } from '../components/search/foundGoods';
import { MIN_REQUEST_LENGTH } from '../stores/FindGoodsBySHKUiStore';

export const FindGoodsBySHKScreen = observer(function FindGoodsBySHKScreen() {
  const { findGoodsBySHKUiStore: store } = useStore();
  useEffect(() => store.resetState(), [store]);

  return (
    <BaseScreen
      disableScroll
      hideFreeSpaceHeight
      noVerticalPadding
      titleBtn="ПОИСК"
      disableBtn={store.barcode.length < MIN_REQUEST_LENGTH}
      onPressBtn={() => store.load()}
    >
      <FromItem label="Поиск товаров" style={styles.field}>
        <AppTextInput keyboardType="numeric" value={store.barcode} onChangeText={(text) => store.setBarcode(text)} />
      </FromItem>
      <Results />
    </BaseScreen>
  );
});

const keyOf = ({ good }: FoundGoodsRecord) => String(good.id);

const Results = observer(function Results() {
  const { findGoodsBySHKUiStore: store } = useStore();

  const open = (item: FoundGoodsRecord) => {
    store.setSelectedFindGoodsBySHK(item);
    navigate(Screens.findGoodsBySHKDetails, { subTitle: `Код товара: ${item.good.scannedCode ?? ''}` });
  };

  return (
    <LongList
      data={store.findGoodsBySHK}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      ItemSeparatorComponent={ListItemSeparator}
      refreshControl={<AppRefreshControl refreshing={store.loading} onRefresh={() => store.load()} />}
      renderItem={({ item }) => <FindGoodsCard {...flatGoods(item)} onPress={() => open(item)} />}
    />
  );
});

const styles = StyleSheet.create({ field: { marginBottom: 8 } });
