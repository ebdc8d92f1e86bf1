import { StyleSheet } from 'react-native';
import { Pager } from '@/Components/tabs/Pager';
import { colors } from '@/helpers/colors';
import { ADULT_IMAGE_BLUR_RADIUS } from './constants';
import type { GoodsPhotosProps } from './GoodsPhotos';
import { goodsPhotoSource } from './GoodsUrlGetter';
import { NoPhotoTile } from './NoPhotoTile';
import { ProgressiveImage } from './ProgressiveImage';

const DOTS = { color: colors.grayMute, size: 12 };

export function GoodsSlider({ vendorCode, picsCnt, adult }: Pick<GoodsPhotosProps, 'vendorCode' | 'picsCnt' | 'adult'>) {
  const photos = vendorCode && picsCnt;
  const renderSlide = (index: number) =>
    photos ? (
      <ProgressiveImage
        size="big"
        contentFit="contain"
        source={goodsPhotoSource(vendorCode, index + 1)}
        blurRadius={adult ? ADULT_IMAGE_BLUR_RADIUS : undefined}
        containerStyle={styles.slide}
      />
    ) : (
      <NoPhotoTile large />
    );
  return <Pager loop arrows dots={DOTS} count={photos || 1} renderPage={renderSlide} style={styles.slider} />;
}

const styles = StyleSheet.create({
  slider: { height: 300, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.alabaster },
  slide: { flex: 1 },
});
