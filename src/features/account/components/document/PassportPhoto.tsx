import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { FilesInput } from '@/Components/files/FilesInput';
import { Passport } from '@/Components/icons';
import { AppModal } from '@/Components/sheets/AppModal';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { colors } from '@/helpers/colors';
import { DocumentType } from '../../stores/company/citizenship';
import type { DocumentProps } from './documentRows';

const TEXTS = {
  [DocumentType.passport]: {
    title: 'Фото с паспортом',
    instruction:
      'Сделайте фото с паспортом, держа его рядом с вашим лицом. Паспорт должен быть открыт на странице с фотографией. Указанные в паспорте данные должны быть различимы на фото и читаемы.',
  },
  [DocumentType.identification]: {
    title: 'Фото с удостоверением',
    instruction:
      'Сделайте фото с удостоверением, держа его рядом с вашим лицом. Удостоверение должно быть открыто на странице с фотографией. Указанные в удостоверении данные должны быть различимы на фото и читаемы.',
  },
};

/** The model holds an address only for the photo that this block shows. */
export function PassportPhoto({ uiStore, documentType }: DocumentProps & { documentType: DocumentType }) {
  const [paths, setPaths] = useState<string[]>([]);
  const [isExampleVisible, setIsExampleVisible] = useState(false);
  const { title, instruction } = TEXTS[documentType];

  useEffect(() => {
    if (paths.length === 0) return uiStore.forgetPassportPhoto();
    void uiStore.trySendPassportFile(paths).then((isSent) => isSent || setPaths((shown) => (shown === paths ? [] : shown)));
    // Clearing the company's details takes the address away, and the tile must not go on showing a photo.
    return reaction(
      () => uiStore.isInvalidPassportUrls,
      (isGone) => isGone && setPaths([]),
    );
  }, [uiStore, paths]);

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <FilesInput type="image" max={1} filePaths={paths} setFilePaths={setPaths} />
        <View style={styles.beside}>
          <View style={styles.row}>
            <AppText bold style={styles.title}>
              {title}
            </AppText>
            <AppButton type="questionButton" accessibilityLabel="Пример фото" onPress={() => setIsExampleVisible(true)} />
          </View>
          <MsgAlert>Внимание! Пока загружается фото, не закрывайте приложение!</MsgAlert>
        </View>
      </View>
      <AppText style={styles.instruction}>{instruction}</AppText>
      <PassportModal isVisible={isExampleVisible} setIsVisible={setIsExampleVisible} />
    </View>
  );
}

function PassportModal({ isVisible, setIsVisible }: { isVisible: boolean; setIsVisible: (isVisible: boolean) => void }) {
  const close = () => setIsVisible(false);
  return (
    <AppModal
      isVisible={isVisible}
      onSwipeComplete={close}
      header="Пример фото с паспортом"
      actions={<AppButton type="secondary" size="full" title="Ясно. Закрыть" onPress={close} />}
    >
      <Image source={Passport} resizeMode="contain" style={styles.example} />
    </AppModal>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 20, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  beside: { flex: 1, gap: 8 },
  title: { flexShrink: 1 },
  instruction: { color: colors.gray },
  example: { width: '100%', height: 300 },
});
