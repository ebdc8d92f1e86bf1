import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { Spinner } from '@/Components/screen/Spinner';
import { useStore } from '@/stores/context';
import { PhotoSlotItem } from '../shared/FilesFieldPhoto';
import { signboardFormatOptions, signboardSizeOptions } from '../shared/vocabulary';
import { SignboardForm } from '../stores/SignboardForm';

export const SignboardScreen = observer(() => {
  const root = useStore();
  const { selectedPickPoint: point, loading } = root.pickPointsUiStore;
  const externalId = point?.externalId;
  const [form] = useState(() => new SignboardForm(root));
  useEffect(() => {
    if (point) form.takePhotos(point);
  }, [form, point]);
  useEffect(() => {
    if (externalId) void form.load(externalId);
  }, [form, externalId]);

  // A photo chosen during a save would be replaced by the reload that follows it.
  const tile = { uiStore: form.photoList, description: 'Загрузите фотографии вашей вывески', hidePublicControl: true, readonly: loading };
  return (
    <BaseScreen titleBtn="Обновить данные" onPressBtn={() => form.save()} disableBtn={loading}>
      <FromItem label="Какая вывеска сейчас на фасаде">
        <SingleDropDown
          items={signboardFormatOptions}
          placeholder="Заполнить данные"
          value={form.format?.value ?? null}
          onSelectItem={form.setFormat}
        />
      </FromItem>
      <FromItem label="На фасаде возможно разместить вывеску максимального размера (ШхВ, в мм)">
        <SingleDropDown
          items={signboardSizeOptions}
          placeholder="Заполнить данные"
          dropDownMaxHeight={250}
          value={form.size?.value ?? null}
          onSelectItem={form.setSize}
        />
      </FromItem>
      <PhotoSlotItem {...tile} slot="generalPhotoPickPoint" label="Фото днем" />
      <PhotoSlotItem {...tile} slot="nightlyGeneralPhotoPickPoint" label="Фото ночью" />
      {loading && (
        <View style={styles.spinner}>
          <Spinner size={24} />
        </View>
      )}
    </BaseScreen>
  );
});

const styles = StyleSheet.create({ spinner: { alignItems: 'center', marginTop: 16 } });
