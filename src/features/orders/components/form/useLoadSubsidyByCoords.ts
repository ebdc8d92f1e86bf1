import { compareShallow, reaction } from 'mobx';
import { useEffect } from 'react';
import { tryable } from '@/helpers/tryable';
import { useStore } from '@/stores/context';
import type { OrderFormUiStore } from '../../stores/OrderFormUiStore';

/** Loads the subsidies of each full address that the form gets while `isWanted`, which must stay the same function, holds. */
export function useLoadSubsidyByCoords(isWanted: (form: OrderFormUiStore) => boolean): void {
  const form = useStore().orderFormUiStore;
  useEffect(() => {
    let loadedFor: number[] = [];
    return reaction(
      () => isWanted(form) && form.showSubsidyHexType && form.isFullAddressSelected && [form.latitude, form.longitude],
      (place) => {
        if (!place || place.includes(0) || compareShallow(place, loadedFor)) return;
        loadedFor = place;
        void tryable(form.loadSubsidyHexTypeItems());
      },
      { fireImmediately: true },
    );
  }, [form, isWanted]);
}
