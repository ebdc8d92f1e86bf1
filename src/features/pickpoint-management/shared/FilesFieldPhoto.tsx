import { observer } from 'mobx-react-lite';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { type FilesMode, type FilesSectionProps, SectionIntro } from './FilesSection';
import { OrderPhotoItem, type OrderPhotoItemProps } from './OrderPhotoItem';
import type { PhotoSlot, PickPointPhotosViewModel } from './PickPointPhotosViewModel';
import { signboardFormatOptions, signboardSizeOptions } from './vocabulary';

const INTRO = [
  'Фотографии нужны для оценки состояния входной группы и помещения.',
  'Подойдите к этому этапу регистрации творчески, постарайтесь сделать информативные и качественные фотографии Вашего помещения.',
];

type Props = FilesSectionProps & FilesMode & { showActivationOnlyFields?: boolean; hidePublicControl?: boolean };

export function FilesFieldPhoto({ uiStore, finalReadonlyMap, isActivation, isRemark, showActivationOnlyFields, hidePublicControl }: Props) {
  const isFull = isActivation || isRemark;
  const facade = `фото фасада ${isActivation ? 'с вывеской' : 'здания'}, в котором расположен ПВЗ.`;
  const tile = (slot: PhotoSlot, label: string, description: string) => (
    <PhotoSlotItem {...{ uiStore, slot, label, description, hidePublicControl }} readonly={finalReadonlyMap[slot]} />
  );

  return (
    <>
      <SectionIntro title="Фотографии ПВЗ" paragraphs={INTRO} />
      {tile('generalPhotoPickPoint', isFull ? 'Фото фасада с вывеской днём' : 'Фасад здания днём', `Дневное ${facade}`)}
      {tile('nightlyGeneralPhotoPickPoint', isFull ? 'Фото фасада с вывеской ночью' : 'Фасад здания ночью', `Ночное ${facade}`)}
      {(isFull || showActivationOnlyFields) &&
        tile('bracketPhoto', 'Фото панель-кронштейна', 'Фото фасада здания, на котором расположена фирменная панель-кронштейн')}
      {isActivation && <SignboardChoice uiStore={uiStore} />}
      {tile(
        'clientAreaPhoto',
        isFull ? 'Клиентская зона' : 'Помещение внутри',
        'Фото помещения ПВЗ с максимальных охватом обстановки внутри.',
      )}
      {tile('fittingRoomsPhoto', isFull ? 'Примерочные ' : 'Входная группа', 'Фото входа в сам ПВЗ (например, двери в ПВЗ внутри здания).')}
      {isFull && tile('warehouseAreaPhoto', 'Складская зона', 'Фото помещения складской зоны, оборудованное стеллажами')}
      {isFull && tile('surveillanceInWarehousePhoto', 'Видеонаблюдение', 'Фото установленной камеры видеонаблюдения')}
    </>
  );
}

export const PhotoSlotItem = observer(
  ({ uiStore, slot, ...tile }: OrderPhotoItemProps & { uiStore: PickPointPhotosViewModel; slot: PhotoSlot }) => (
    <OrderPhotoItem
      {...tile}
      photoUri={uiStore[slot].url}
      onTakePhoto={uiStore.setPhotoUrl(slot)}
      isPublic={uiStore[slot].isPublic}
      onChangePublic={uiStore.setIsPublicUrl(slot)}
    />
  ),
);

const SignboardChoice = observer(({ uiStore }: { uiStore: PickPointPhotosViewModel }) => (
  <>
    <FromItem label="Размер вывески">
      <SingleDropDown
        items={signboardSizeOptions}
        dropDownMaxHeight={250}
        value={uiStore.signboardSize}
        onSelectItem={({ value }) => uiStore.setSignboardSize(value)}
      />
    </FromItem>
    <FromItem label="Формат вывески">
      <SingleDropDown
        items={signboardFormatOptions}
        dropDownMaxHeight={250}
        value={uiStore.signboardFormat}
        onSelectItem={({ value }) => uiStore.setSignboardFormat(value)}
      />
    </FromItem>
  </>
));
