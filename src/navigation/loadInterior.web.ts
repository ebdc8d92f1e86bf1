import { observable, runInAction } from 'mobx';
import { getToken } from '@/api/tokens';
import { MODALS_CONTENT } from '@/helpers/modalQueue';
import { showAlert } from '@/platform/alert';
import type { Interior } from './loadInterior';

const loaded = observable.box<Interior | undefined>(undefined, { deep: false });

export const loadedInterior = () => loaded.get();

/** Fetches at once for a user who is signed in; for anybody else when it is `due`. */
export async function loadInterior(due?: Promise<void>) {
  if (!(await getToken())) await due;
  try {
    const interior = await import('./interior');
    Object.assign(MODALS_CONTENT, interior.allModals);
    runInAction(() => loaded.set(interior));
  } catch (error) {
    console.warn('The screens did not load', error);
    // A reload, not a second fetch: a new release may have replaced the file. The session survives it.
    showAlert('Ошибка', 'Не удалось загрузить приложение', [{ text: 'Повторить', onPress: () => location.reload() }]);
  }
}
