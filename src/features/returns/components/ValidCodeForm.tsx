import { AppBarCodeForm, type AppBarCodeFormProps } from '@/features/acceptance/shared/AppBarCodeForm';
import type { PhysicalScannerProps } from '@/features/acceptance/shared/AppBarCodeScanner';
import { showScannerError } from '@/features/acceptance/shared/showScannerError';

type Props = PhysicalScannerProps & Omit<AppBarCodeFormProps, 'onChange'> & { onCode: (code: string) => unknown };

/** The form of a hardware scanner that passes on only the codes which the rule accepts. */
export function ValidCodeForm({ onCode, textError, ...form }: Props) {
  return <AppBarCodeForm {...form} onChange={(code, valid) => (valid ? onCode(code) : showScannerError(textError))} />;
}
