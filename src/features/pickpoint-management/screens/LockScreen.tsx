import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { ELockPhoto } from '@/api/PhotoType';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { NoRows } from '@/Components/lists/NoRows';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { Description } from '@/Components/text/Description';
import { isIOS } from '@/platform/os';
import { useStore } from '@/stores/context';
import { OrderPhotoItem } from '../shared/OrderPhotoItem';
import { LockVisit } from '../stores/LockVisit';

const PHOTO_TEXTS: Record<ELockPhoto, { label: string; description: string }> = {
  doorFromInsidePhoto: { label: 'Дверь изнутри', description: 'Фото двери изнутри (с установленным замком)' },
  doorFromTheEndPhoto: { label: 'Дверь с торца', description: 'Фото двери с торца (с установленным замком)' },
  controllerPhoto: { label: 'Контроллера', description: 'Фотография контроллера с его номером (Крупным планом, номер в формате ZLxxxA)' },
};

export const LockScreen = observer(() => {
  const root = useStore();
  const { lockUiStore: lock } = root;
  const [visit] = useState(() => new LockVisit(root));
  useEffect(() => void visit.begin(), [visit]);

  if (visit.isUnknown)
    return (
      <BaseScreen showSpinner={lock.loading}>
        <NoRows failed onRetry={() => visit.begin()} />
      </BaseScreen>
    );
  return (
    <BaseScreen
      titleBtn={visit.buttonTitle}
      disableBtn={visit.isButtonDisabled}
      onPressBtn={() => visit.press()}
      showSpinner={lock.loading}
    >
      <Description level="first">
        {lock.isActive
          ? 'Вы уже активировали электронный замок, нажмите кнопку ниже для его открытия'
          : 'Введите код контроллера (можно найти на корпусе контроллера)'}
      </Description>
      {isIOS && <Description level="first">Внимание! Для активации и открытия замка необходимо подключение к мобильной сети</Description>}
      {!lock.isActive && (
        <>
          <FromItem valid={[{ invalid: visit.isCodeEmpty, error: 'Обязательное поле' }]}>
            <AppTextInput
              accessibilityLabel="Код контроллера"
              placeholder="Пример: ZLxxxA"
              autoCapitalize="characters"
              autoCorrect={false}
              value={visit.code}
              onChangeText={visit.setCode}
            />
          </FromItem>
          {lock.photos.map(({ type, url }) => (
            <OrderPhotoItem key={type} {...PHOTO_TEXTS[type]} hidePublicControl photoUri={url} onTakePhoto={lock.setPhotoUrl(type)} />
          ))}
        </>
      )}
    </BaseScreen>
  );
});
