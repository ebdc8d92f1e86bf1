import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useStore } from '@/stores/context';
import { TypedCodeForm } from '../components/TypedCodeForm';
import { tryValidateReturnGood } from '../stores/deviceCheck';

export const ReturnsValidateScanManualScreen = observer(function ReturnsValidateScanManualScreen() {
  const root = useStore();
  const [code, setCode] = useState('');
  return (
    <TypedCodeForm
      description="Введите ШК пакета, чтобы подтвердить товар."
      titleBtn="ГОТОВО"
      code={code}
      showSpinner={root.transferScreenUiStore.loading}
      onChange={setCode}
      onSubmit={() => tryValidateReturnGood(root, code, { typed: true })}
    />
  );
});
