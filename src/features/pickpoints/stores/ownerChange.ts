import { showError, showMsg } from '@/helpers/messages';
import { loadable } from '@/stores/Loadable';
import type { PickPointsUiStore } from './PickPointsUiStore';

/** Has a code sent to the new owner. */
export async function startOwnerChange(store: PickPointsUiStore): Promise<boolean | undefined> {
  const { phoneModal, changeOwnerPickPointId: pointId } = store;
  const { pickPointStore } = store.rootStore;
  if (!phoneModal.isValidPhone || pointId === undefined) return undefined;

  return loadable(store, async () => {
    store.changeOwnerToken = '';
    const answer = await pickPointStore
      .changePickPointOwner(phoneModal.fullPhone, pointId, phoneModal.selectedCountry.country)
      .catch(() => undefined);
    store.changeOwnerToken = answer?.token ?? '';
    return store.changeOwnerToken !== '';
  });
}

export async function confirmOwnerChange(store: PickPointsUiStore, code: string | undefined): Promise<boolean | undefined> {
  const token = store.changeOwnerToken;
  if (!code?.trim() || !token) return undefined;
  // Once handed over, the point leaves the list.
  const address = store.changeOwnerPickPoint?.address ?? '';

  return loadable(store, async () => {
    const isConfirmed = await store.rootStore.pickPointStore.tryVerifyChangePickPointOwner(code, token);
    if (isConfirmed) showMsg({ message: `ПВЗ: ${address}, успешно передано новому собственнику`, type: 'success' });
    else showError('Не удалось верифицировать код для смены собственника пункта выдачи', '');
    return Boolean(isConfirmed);
  }).catch(() => false);
}
