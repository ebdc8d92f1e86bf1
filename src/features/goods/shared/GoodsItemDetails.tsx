import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GoodsDetails } from '@/api/requests/direct';
import { AppButton } from '@/Components/buttons/AppButton';
import { Spinner } from '@/Components/screen/Spinner';
import { AppModal } from '@/Components/sheets/AppModal';
import { globalsStyles } from '@/Components/theme';
import { openLink } from '@/helpers/openLink';
import { productPageUrl } from '@/helpers/outsideLinks';
import { loadGoodsDetails } from '../stores/goodsDetails';
import { Fact } from './Fact';
import { GoodsSlider } from './GoodsSlider';

interface Product {
  shkCode?: number | string;
  modelCode?: number;
  vendorCode?: number;
  brand?: string;
  barcode?: string;
  name?: string;
  goodsSize?: string;
  color?: string;
  picsCnt?: number;
  adult?: boolean;
}

export interface GoodsItemDetailsProps extends Product {
  modalVisible: boolean;
  setModalVisible: (visible: false) => void;
  /** Further buttons. */
  children?: ReactNode;
}

export function GoodsItemDetails({ modalVisible, setModalVisible, children, ...product }: GoodsItemDetailsProps) {
  const hide = () => setModalVisible(false);
  const actions = (
    <>
      <AppButton type="primary" size="full" title="Посмотреть на ZL" onPress={() => openLink(productPageUrl(product.vendorCode ?? 0))} />
      {children}
      <AppButton type="secondary" size="full" title="Скрыть" onPress={hide} />
    </>
  );
  return (
    <AppModal isVisible={modalVisible} onSwipeComplete={hide} propagateSwipe hideFreeSpaceHeight noVerticalPadding actions={actions}>
      <ProductFacts key={`${product.vendorCode} ${product.modelCode}`} {...product} />
    </AppModal>
  );
}

/** The catalogue writes "0" where it has nothing to say. */
export const isStated = (value: string | null | undefined) => !!value && value !== '0';

/** Mounted at each opening of the sheet. */
function ProductFacts({ shkCode, modelCode, vendorCode, brand, barcode, name, goodsSize, color, picsCnt, adult }: Product) {
  const [loading, setLoading] = useState(!!modelCode);
  const [details, setDetails] = useState<GoodsDetails | null>(null);

  useEffect(() => {
    if (!modelCode) return;
    void loadGoodsDetails(modelCode, vendorCode ?? 0)
      .then(setDetails)
      .finally(() => setLoading(false));
  }, [modelCode, vendorCode]);

  const { contents, description } = details?.nm?.imt ?? {};
  const optional = {
    Размер: goodsSize,
    Цвет: color,
    Комплектность: contents?.map((part) => part.name).join(' '),
    Описание: description,
  };

  return (
    <View style={styles.facts}>
      <GoodsSlider vendorCode={vendorCode} picsCnt={picsCnt} adult={adult} />
      {!!shkCode && <Fact label="ШК" value={String(shkCode)} />}
      {!adult && <Fact label="Бренд" value={brand} />}
      {!!barcode && <Fact label="Баркод" value={barcode} />}
      {!adult && <Fact label="Наименование" value={name} />}
      {Object.entries(optional).map(([label, value]) => isStated(value) && <Fact key={label} label={label} value={value} />)}
      {loading && (
        <View style={globalsStyles.centered}>
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ facts: { width: '100%', gap: 12, paddingBottom: 16 } });
