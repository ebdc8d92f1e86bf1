import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeCamera } from '@/platform/codeCamera';
import type { CodeCameraProps } from '@/platform/codeCamera.types';
import { CameraMsg, type CameraMsgProps } from './CameraMsg';
import { QRFooterButton } from './QRFooterButton';
import { QRIndicator } from './QRIndicator';

interface Props extends CodeCameraProps, CameraMsgProps {
  cameraOff?: boolean;
  onTorch: (torch: boolean) => void;
  actions?: ReactNode;
  onClose?: () => void;
}

/** The camera picture with its banner, aiming frame and buttons. The route's layout keeps it clear of the system's bottom bar. */
export function ScannerView({ cameraOff, torch, onCode, onError, onTorch, actions, onClose, ...message }: Props) {
  return (
    <View style={styles.area}>
      {!cameraOff && <CodeCamera torch={torch} onCode={onCode} onError={onError} />}
      <QRIndicator />
      <CameraMsg {...message} />
      <View style={styles.footer}>
        <QRFooterButton iconName="ios-flashlight" isActive={torch} onPress={() => onTorch(!torch)} />
        {actions}
        {onClose && <QRFooterButton iconName="ios-close" iconSize={48} onPress={onClose} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 30, flexDirection: 'row', justifyContent: 'space-around' },
});
