import { useEffect, useState } from 'react';

import { onReturnToApp } from '#/platform/appActivity';
import { readCameraPermission, requestCameraPermission } from '#/platform/codeScanner';
import { CameraPermissionStatus } from '#/platform/codeScanner.types';

/** Asks for the camera, and looks again when the user comes back from the phone's settings. */
export function useCameraPermission(): CameraPermissionStatus {
  const [status, setStatus] = useState<CameraPermissionStatus>(
    CameraPermissionStatus.NOT_DETERMINED,
  );
  useEffect(() => {
    void requestCameraPermission().then(setStatus);
    return onReturnToApp(() => void readCameraPermission().then(setStatus));
  }, []);
  return status;
}
