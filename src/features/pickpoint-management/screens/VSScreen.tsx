import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { Description } from '@/Components/text/Description';
import { tryable } from '@/helpers/tryable';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { VSTokenCard } from '../components/cameras/VSTokenCard';
import { ReturnScreen } from '../components/ReturnScreen';
import { VSForm } from '../shared/VSForm';

export const VSScreen = observer(() => {
  const { vsUiStore } = useStore();
  const record = vsUiStore.videoSecurity;
  useEffect(() => void tryable(vsUiStore.getVSVendorList()), [vsUiStore]);
  // The edit screen writes into the same form: what was typed there and not saved must not pass for saved.
  useFocusEffect(useCallback(() => void (record && vsUiStore.editVideo(record)), [vsUiStore, record]));

  return (
    <ReturnScreen action={{ title: 'Редактировать данные', disabled: vsUiStore.loading, onPress: () => navigate(Screens.vsScreenEdit) }}>
      <VSTokenCard />
      <VSForm uiStore={vsUiStore} disable />
      {record && <Description>{`Добавлено ${record.createdFormatted}`}</Description>}
    </ReturnScreen>
  );
});
