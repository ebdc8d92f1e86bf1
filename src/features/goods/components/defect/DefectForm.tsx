import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { loadDefectTypes } from '../../stores/defectClaim';
import { FileInput } from './FileInput';

export const PHOTO_SLOTS = [
  { title: 'Фото товара спереди', hint: 'Сделайте фото товара спереди так, чтобы он попал в кадр целиком.' },
  { title: 'Фото товара сзади', hint: 'Сделайте фото товара сзади так, чтобы он попал в кадр целиком.' },
  { title: 'Фото дефекта', hint: 'Сделайте фото дефекта так, чтобы он был различим и понятен.' },
  { title: 'Фото ШК товара', hint: 'Сделайте фото ШК или стикера товара для его идентификации.' },
];

export interface DefectFormProps {
  comment: string;
  setComment: (comment: string) => void;
  /** One address for each slot; an empty one for an empty slot. */
  filePaths: readonly string[];
  setFilePaths: Dispatch<SetStateAction<string[]>>;
  defectTypeId?: number;
  setDefectTypeId: (id: number) => void;
  setFormIsValid: (valid: boolean) => void;
  showFiles?: boolean;
}

export function DefectForm(props: DefectFormProps) {
  const { comment, filePaths, defectTypeId, setFormIsValid, showFiles = true } = props;
  const [types, setTypes] = useState<{ label: string; value: number }[]>([]);

  useEffect(() => {
    void loadDefectTypes().then((list) => setTypes(list.map(({ id, name }) => ({ label: name, value: id }))));
  }, []);

  const isComplete = filePaths.every(Boolean) && defectTypeId !== undefined && comment !== '';
  useEffect(() => setFormIsValid(isComplete), [isComplete, setFormIsValid]);

  const fill = (slot: number, uri = '') => props.setFilePaths((paths) => paths.map((path, place) => (place === slot ? uri : path)));

  return (
    <View>
      {types.length > 0 && (
        <FromItem label="Тип брака">
          <SingleDropDown
            items={types}
            placeholder="Выберите тип"
            value={defectTypeId ?? null}
            onSelectItem={({ value }) => props.setDefectTypeId(value)}
          />
        </FromItem>
      )}
      <FromItem label="Описание дефекта">
        <AppTextInput placeholder="Описание дефекта" value={comment} onChangeText={props.setComment} />
      </FromItem>
      {showFiles && (
        <FromItem label="Прикрепить фотографии бракованного товара">
          {PHOTO_SLOTS.map(({ title, hint }, slot) => (
            <View key={title} role="group" accessibilityLabel={title} style={[styles.slot, slot > 0 && styles.divided]}>
              <FileInput
                type="image"
                attachedFile={filePaths[slot] ? { uri: filePaths[slot] } : undefined}
                setAttachedFile={(file) => fill(slot, file?.uri)}
              />
              <View style={styles.texts}>
                <AppText bold style={styles.title}>
                  {title}
                </AppText>
                <AppText style={styles.hint}>{hint}</AppText>
              </View>
            </View>
          ))}
        </FromItem>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  divided: { paddingTop: 8, borderTopWidth: 1, borderTopColor: colors.grayBorder },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: rem(1.4), color: colors.black },
  hint: { fontSize: rem(1.2), color: colors.gray },
});
