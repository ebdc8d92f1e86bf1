import type { ImageStyle } from 'expo-image';
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { ADULT_IMAGE_BLUR_RADIUS } from './constants';
import { goodsPhotoSource } from './GoodsUrlGetter';
import { NoPhotoTile } from './NoPhotoTile';
import { PhotoViewer } from './PhotoViewer';
import { ProgressiveImage, StarchImage } from './ProgressiveImage';

export interface GoodsPhotosProps {
  vendorCode?: number;
  /** How many photos the product has. */
  picsCnt?: number;
  borderColor?: string;
  opacity?: number;
  imgStyle?: StyleProp<ImageStyle>;
  imgWrapperStyle?: StyleProp<ViewStyle>;
  adult?: boolean;
  disableTouch?: boolean;
}

/** The thumbnail of a product, which opens all its photos. */
export function GoodsPhotos(props: GoodsPhotosProps) {
  const { vendorCode, picsCnt = 0, borderColor = colors.grayBorder, opacity } = props;
  const [viewing, setViewing] = useState(false);
  const frame = [styles.frame, { borderColor, opacity }, props.imgWrapperStyle];

  const thumbnail =
    vendorCode || picsCnt ? (
      <ProgressiveImage
        source={goodsPhotoSource(vendorCode)}
        blurRadius={props.adult ? ADULT_IMAGE_BLUR_RADIUS : undefined}
        containerStyle={styles.fill}
        style={props.imgStyle}
      />
    ) : (
      <NoPhotoTile />
    );
  if (props.disableTouch) return <View style={frame}>{thumbnail}</View>;

  const photos = vendorCode && picsCnt > 0 ? picsCnt : 0;
  const renderSlide = (index: number) =>
    photos ? <StarchImage size="big" source={goodsPhotoSource(vendorCode, index + 1)} containerStyle={styles.slide} /> : thumbnail;

  return (
    <>
      <Pressable accessibilityRole="button" accessibilityLabel="Открыть фото" onPress={() => setViewing(true)} style={frame}>
        {thumbnail}
      </Pressable>
      <PhotoViewer visible={viewing} count={photos || 1} renderSlide={renderSlide} onClose={() => setViewing(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { width: 100, height: 120, borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  fill: { flex: 1 },
  slide: { position: 'absolute', inset: 0 },
});
