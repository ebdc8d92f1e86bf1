import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { NO_CAMERA } from '@/platform/mediaCamera.types';
import { useStore } from '@/stores/context';
import { type BarcodeRule, isValidBarcode as defaultRule } from './codeRules';
import { InfoItem } from './InfoItem';
import { ScannerView } from './ScannerView';
import { DEFAULT_BARCODE_TEXT_ERROR, DEFAULT_BARCODE_TEXT_INFO } from './scannerTexts';
import { useCameraAccess } from './useCameraAccess';
import { useCodeWatcher } from './useCodeWatcher';

export const LONGEST_CODE = 100;
const ERROR_BACKGROUND = 'rgba(235, 53, 70, 0.9)';

/** What the scanner gives the form that it shows in place of the camera. */
export interface PhysicalScannerProps {
  isValidBarcode: BarcodeRule;
  textInfo: string;
  textError: string;
}

export interface AppBarCodeScannerProps extends Partial<PhysicalScannerProps> {
  /** Called at once when a valid code comes into view. */
  onValidBarcodeScanned?: (code: string) => void;
  /** Called once for a valid code in view, and for no other until 3 s after its promise has ended. */
  onValidBarcodeScannedDelay?: (code: string) => unknown;
  /** For a camera that is allowed but does not work. */
  noCameraRender?: () => ReactNode;
  /** Shown instead of the camera on a device that is set to a hardware scanner. Build it on `AppBarCodeForm`. */
  PhysicalScannerComponent?: ComponentType<PhysicalScannerProps>;
  /** Further `QRFooterButton`s, between the torch and the close button. */
  actions?: ReactNode;
  onClose?: () => void;
}

export const AppBarCodeScanner = observer(function AppBarCodeScanner({
  textInfo = DEFAULT_BARCODE_TEXT_INFO,
  textError = DEFAULT_BARCODE_TEXT_ERROR,
  isValidBarcode = defaultRule,
  onValidBarcodeScanned,
  onValidBarcodeScannedDelay,
  noCameraRender,
  PhysicalScannerComponent,
  actions,
  onClose,
}: AppBarCodeScannerProps) {
  const { settingsStore } = useStore();
  const isFocused = useIsFocused();
  const access = useCameraAccess({ tries: 2 });
  const [torch, setTorch] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const [isBroken, setIsBroken] = useState(false);

  const isValid = (code: string) => code.length <= LONGEST_CODE && isValidBarcode(code);
  const report = useCodeWatcher({
    isValid,
    onHeld: (code) => setIsRefused(!!code?.trim() && !isValid(code)),
    onSeen: onValidBarcodeScanned,
    onSeenLocked: onValidBarcodeScannedDelay,
  });

  // The camera may only have been busy: every return to the screen tries it anew.
  useEffect(() => {
    if (isFocused) setIsBroken(false);
  }, [isFocused]);

  if (settingsStore.isPhysicalScanner && PhysicalScannerComponent)
    return <PhysicalScannerComponent isValidBarcode={isValidBarcode} textInfo={textInfo} textError={textError} />;
  if (!access.done) return <InfoItem>Запрашиваем разрешение для работы с камерой</InfoItem>;
  if (!access.granted) return <InfoItem>{NO_CAMERA}</InfoItem>;
  if (access.failed || isBroken) return noCameraRender ? noCameraRender() : <InfoItem>{NO_CAMERA}</InfoItem>;
  if (!isFocused) return null;

  return (
    <ScannerView
      text={isRefused ? textError : textInfo}
      backgroundColor={isRefused ? ERROR_BACKGROUND : undefined}
      torch={torch}
      onTorch={setTorch}
      onCode={report}
      onError={() => setIsBroken(true)}
      actions={actions}
      onClose={onClose}
    />
  );
});
