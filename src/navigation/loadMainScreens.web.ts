import { observable, runInAction } from 'mobx';
import { getToken } from '@/api/tokens';
import { MODALS_CONTENT } from '@/helpers/modalQueue';
import { showAlert } from '@/platform/alert';
import type { MainScreens } from './loadMainScreens';

const loaded = observable.box<MainScreens | undefined>(undefined, { deep: false });

export const loadedMainScreens = () => loaded.get();

/** Fetches at once for a user who is signed in; for anybody else when it is `due`. */
export async function loadMainScreens(due?: Promise<void>) {
  if (!(await getToken())) await due;
  try {
    const mainScreens = await import('./mainScreens');
    Object.assign(MODALS_CONTENT, mainScreens.allModals);
    runInAction(() => loaded.set(mainScreens));
  } catch (error) {
    console.warn('The screens did not load', error);
    // A reload, not a second fetch: a new release may have replaced the file. The session survives it.
    showAlert('Ошибка', 'Не удалось загрузить приложение', [{ text: 'Повторить', onPress: () => location.reload() }]);
  }
}
