import { Camera, CameraView, type PermissionResponse } from 'expo-camera';

import { CameraPermissionStatus, type CodeScannerProps } from './codeScanner.types';

/** The back camera's picture, which reads QR codes for as long as it is drawn. */
export const CodeScanner = ({ onScan, style }: CodeScannerProps) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => data && onScan(data)}
    style={style}
  />
);

export const readCameraPermission = async (): Promise<CameraPermissionStatus> =>
  statusOf(await Camera.getCameraPermissionsAsync());

/** Shows the system's question where it still may. */
export const requestCameraPermission = async (): Promise<CameraPermissionStatus> =>
  statusOf(await Camera.requestCameraPermissionsAsync());

function statusOf({ granted, status }: PermissionResponse): CameraPermissionStatus {
  if (granted) return CameraPermissionStatus.GRANTED;
  return status === 'denied'
    ? CameraPermissionStatus.DENIED
    : CameraPermissionStatus.NOT_DETERMINED;
}
