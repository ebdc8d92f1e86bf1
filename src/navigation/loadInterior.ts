import { MODALS_CONTENT } from '@/helpers/modalQueue';
import * as interior from './interior';

export type Interior = typeof interior;

/** Observable. A phone has all screens from the start. */
export const loadedInterior = (): Interior | undefined => interior;

export async function loadInterior(_due?: Promise<void>) {
  Object.assign(MODALS_CONTENT, interior.allModals);
}
