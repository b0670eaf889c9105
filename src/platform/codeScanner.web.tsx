import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { CameraPermissionStatus, type CodeScannerProps } from './codeScanner.types';
import { fed, onHappening } from './feed';

/** The browser has no camera to speak of: the codes in view are fed to it. */
export function CodeScanner({ onScan, style }: CodeScannerProps) {
  const scan = useEffectEvent((code: unknown) => onScan(String(code)));
  useEffect(() => onHappening('codeInView', (code) => scan(code)), []);
  return <View style={style} testID="camera" />;
}

export const readCameraPermission = async (): Promise<CameraPermissionStatus> =>
  (fed('cameraPermission') as CameraPermissionStatus | undefined) ?? CameraPermissionStatus.GRANTED;

export const requestCameraPermission = readCameraPermission;
