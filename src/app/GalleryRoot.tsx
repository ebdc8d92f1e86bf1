import { observer } from 'mobx-react-lite';
import { loadedMainScreens } from '@/navigation/loadMainScreens';
import { appManifest } from '@/platform/manifest';
import { platformName } from '@/platform/os';

/** Only a browser has an address with which to ask for the gallery. */
export const isGalleryRequested = () =>
  platformName === 'web' && !appManifest.isRelease && new URLSearchParams(location.search).has('gallery');

export const GalleryRoot = observer(function GalleryRoot() {
  const Gallery = loadedMainScreens()?.getGallery?.();
  return Gallery ? <Gallery /> : null;
});
