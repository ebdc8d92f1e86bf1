import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import { Latest } from '@/stores/Latest';
import { loadDocumentPreview } from './documentPreview';
import { type FilesMode, type FilesSectionProps, SectionIntro } from './FilesSection';
import { OrderPhotoItem, type OrderPhotoItemProps } from './OrderPhotoItem';
import type { MediaSlot, PickPointPhotosViewModel } from './PickPointPhotosViewModel';

const INTRO = ['Приложите фото или отсканированные копии следующих документов.', 'Поддерживаемые форматы: png, jpg, jpeg.'];
const LEASE = 'Или документ, подтверждающий, что помещение в вашей собственности. ';
const LEASE_IS_OPTIONAL =
  '* данное поле необязательно, если вы ещё не заключили договор аренды, прикрепите в следующем окне только план БТИ';

type Props = FilesSectionProps & FilesMode & { isEditArea?: boolean };

export function FilesFieldDocument({ uiStore, finalReadonlyMap, isActivation, isRemark, isEditArea }: Props) {
  return (
    <>
      <SectionIntro title="Фото или сканы документов" paragraphs={INTRO} />
      <DocumentItem
        uiStore={uiStore}
        slot={isEditArea ? 'leaseDocumentEditArea' : 'leaseDocument'}
        label="Договор аренды"
        description={isActivation || isRemark ? LEASE : `${LEASE}\n\n${LEASE_IS_OPTIONAL}`}
        readonly={finalReadonlyMap.leaseDocument}
      />
      <DocumentItem
        uiStore={uiStore}
        slot={isEditArea ? 'btiDocumentEditArea' : 'btiDocument'}
        label="План БТИ"
        description="План БТИ должен быть с отметками где именно планируете открыть пункт выдачи. Скан или фото плана должны быть в хорошем качестве"
        readonly={finalReadonlyMap.btiDocument}
      />
    </>
  );
}

const DocumentItem = observer(
  ({ uiStore, slot, ...tile }: OrderPhotoItemProps & { uiStore: PickPointPhotosViewModel; slot: MediaSlot }) => {
    const { url } = uiStore[slot];
    return <OrderPhotoItem {...tile} photoUri={usePreview(url) || url} onTakePhoto={uiStore.setPhotoUrl(slot)} />;
  },
);

function usePreview(url: string) {
  const [preview, setPreview] = useState<{ url: string; file?: string }>();
  useEffect(() => {
    const loads = new Latest();
    loads
      .load(
        () => loadDocumentPreview(url),
        (file) => file && setPreview({ url, file }),
      )
      .catch((error) => showError('Ошибка отображения документов', errorText(error)));
    return () => loads.drop();
  }, [url]);
  return preview?.url === url ? preview.file : undefined;
}
