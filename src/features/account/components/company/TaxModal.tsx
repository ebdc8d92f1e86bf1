import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AppButton } from '@/Components/buttons/AppButton';
import { FilesInput } from '@/Components/files/FilesInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { AppModal } from '@/Components/sheets/AppModal';
import { Description } from '@/Components/text/Description';
import { globalsStyles } from '@/Components/theme';
import type { AttachedFile } from '@/helpers/fileKinds';
import { useStore } from '@/stores/context';
import type { CompanyDetailsViewModel } from '../../stores/company/CompanyDetailsViewModel';
import { TaxType } from '../../stores/company/companyRules';

export const TaxModal = observer(function TaxModal({ uiStore }: { uiStore: CompanyDetailsViewModel }) {
  const { appStore } = useStore();
  const [paths, setPaths] = useState<string[]>([]);
  const [files, setFiles] = useState<AttachedFile[]>([]);

  const hide = () => uiStore.giveUpTaxDocument();
  const send = () => uiStore.trySendTaxFile(files, appStore.user.info.user_id);
  const reason = uiStore.taxType === TaxType.withVat ? 'Если вы являетесь плательщиком НДС' : 'Для смены налогообложения на «БЕЗ НДС»';

  return (
    <AppModal
      isVisible={uiStore.taxModalVisible}
      onSwipeComplete={hide}
      showSpinner={uiStore.loading}
      actions={
        <>
          <AppButton type="primary" size="full" title="Отправить" disabled={paths.length === 0} onPress={send} />
          <AppButton type="secondary" size="full" title="Скрыть" onPress={hide} />
        </>
      }
    >
      <Description noMargin>{`${reason}, пожалуйста отправьте подтверждающий документ нажав на "+"`}</Description>
      <FromItem label="Прикрепить файл" style={globalsStyles.fillWidth}>
        <FilesInput type="document" max={1} filePaths={paths} setFilePaths={setPaths} attachedFiles={files} setAttachedFiles={setFiles} />
      </FromItem>
    </AppModal>
  );
});
