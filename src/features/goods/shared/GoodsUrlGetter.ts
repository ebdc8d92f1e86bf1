import type { ReactNode } from 'react';
import type { ImageRequireSource } from 'react-native';
import { NoPhoto } from '@/Components/icons';
import { getImgFromBasket } from './getImgFromBasket';

export type PhotoSource = { uri: string } | ImageRequireSource;

export const goodsPhotoSource = (vendorCode: number | undefined, photo?: number): PhotoSource =>
  vendorCode ? { uri: getImgFromBasket({ nm: vendorCode, picsCnt: photo }) } : NoPhoto;

export interface GoodsUrlGetterProps {
  vendorCode?: number;
  /** The photo's number, counted from 1. */
  picsCnt?: number;
  children: (source: PhotoSource) => ReactNode;
}

export const GoodsUrlGetter = ({ vendorCode, picsCnt, children }: GoodsUrlGetterProps) => children(goodsPhotoSource(vendorCode, picsCnt));
