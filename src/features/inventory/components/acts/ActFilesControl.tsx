import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { FilesInput } from '@/Components/files/FilesInput';
import { FileView } from '@/Components/files/FileView';
import { FromItem } from '@/Components/inputs/FromItem';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { useStore } from '@/stores/context';
import type { Act } from '../../stores/ActsDiscrepancyUiStore';

export const ActFilesControl = observer(function ActFilesControl({ act }: { act: Act }) {
  const store = useStore().actsDiscrepancyUiStore;
  const [paths, setPaths] = useState<string[]>([]);
  return (
    <View style={styles.block}>
      {act.files.length > 0 ? (
        act.files.map(({ url }) => <FileView key={url} url={url} needPhotoType />)
      ) : (
        <>
          <FromItem label="Прикрепить файлы">
            <FilesInput type="all" needVideoRecord max={1} filePaths={paths} setFilePaths={setPaths} />
          </FromItem>
          <AppButton
            type="primary"
            size="full"
            title="Отправить файлы"
            disabled={!paths.length}
            onPress={() => store.trySendFiles(act.id, paths)}
          />
        </>
      )}
      <ListItemSeparator />
    </View>
  );
});

const styles = StyleSheet.create({ block: { gap: 12, paddingHorizontal: 16 } });
