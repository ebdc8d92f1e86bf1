import { useEffect } from 'react';
import { tryable } from '@/helpers/tryable';
import { useStore } from '@/stores/context';
import { VSEditor } from '../components/cameras/VSEditor';

export function VSScreenAdd() {
  const { vsUiStore } = useStore();
  useEffect(() => {
    vsUiStore.clear();
    void tryable(vsUiStore.getVSVendorList());
  }, [vsUiStore]);
  return <VSEditor header="Данные для видеонаблюдения" titleBtn="Продолжить" />;
}
