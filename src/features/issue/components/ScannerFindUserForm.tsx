import { AppBarCodeForm } from '@/features/acceptance/shared/AppBarCodeForm';
import type { PhysicalScannerProps } from '@/features/acceptance/shared/AppBarCodeScanner';
import { showScannerError } from '@/features/acceptance/shared/showScannerError';
import { useBuyerScan } from './useBuyerScan';

/** The screen's own spinner covers this form too. */
export function ScannerFindUserForm({ textError, ...form }: PhysicalScannerProps) {
  const { scan, modals } = useBuyerScan();
  return (
    <AppBarCodeForm {...form} onChange={(text, valid) => (valid ? scan(text) : showScannerError(textError))}>
      {modals}
    </AppBarCodeForm>
  );
}
