import { MODALS_CONTENT } from '@/helpers/modalQueue';
import * as mainScreens from './mainScreens';

export type MainScreens = typeof mainScreens;

/** Observable. A phone has all screens from the start. */
export const loadedMainScreens = (): MainScreens | undefined => mainScreens;

export async function loadMainScreens(_due?: Promise<void>) {
  Object.assign(MODALS_CONTENT, mainScreens.allModals);
}
