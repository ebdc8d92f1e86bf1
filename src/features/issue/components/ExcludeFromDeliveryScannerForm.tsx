import { AppBarCodeForm } from '@/features/acceptance/shared/AppBarCodeForm';
import type { PhysicalScannerProps } from '@/features/acceptance/shared/AppBarCodeScanner';
import { showScannerError } from '@/features/acceptance/shared/showScannerError';
import { useExcludeFromDelivery } from './useExcludeFromDelivery';

export function ExcludeFromDeliveryScannerForm({ textError, ...form }: PhysicalScannerProps) {
  const exclude = useExcludeFromDelivery();
  return <AppBarCodeForm {...form} onChange={(text, valid) => (valid ? exclude(text) : showScannerError(textError))} />;
}
