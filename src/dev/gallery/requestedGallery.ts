import type { ComponentType } from 'react';

/** Only a browser has an address with which to ask for the gallery. */
export const requestedGallery = (): ComponentType | undefined => undefined;
