import { type ComponentType, lazy } from 'react';

export function requestedGallery(): ComponentType | undefined {
  // The variable itself, not the manifest's flag: this way the bundler leaves the gallery out of a release.
  if (process.env.EXPO_PUBLIC_IS_RELEASE === 'false') {
    if (new URLSearchParams(location.search).has('gallery')) return lazy(async () => ({ default: (await import('./Gallery')).Gallery }));
  }
  return undefined;
}
