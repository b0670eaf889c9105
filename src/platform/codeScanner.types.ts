import type { StyleProp, ViewStyle } from 'react-native';

/** How the system answers when the app wants the camera. */
export const CameraPermissionStatus = {
  GRANTED: 'granted',
  NOT_DETERMINED: 'not-determined',
  DENIED: 'denied',
  RESTRICTED: 'restricted',
} as const;
export type CameraPermissionStatus =
  (typeof CameraPermissionStatus)[keyof typeof CameraPermissionStatus];

export interface CodeScannerProps {
  /** Gets the text of a QR code; many times a second while one is in view. */
  onScan: (code: string) => void;
  style?: StyleProp<ViewStyle>;
}
