import { hostHolder } from '../overlayHosts';
import type { BottomSheetModalProps } from './bottomSheetProps';

interface BottomSheetHandle {
  show: (sheet: BottomSheetModalProps) => void;
  hide: () => void;
  getState: () => boolean;
}

export const { get: getBottomSheetModalRef, set: setBottomSheetModalRef } =
  hostHolder<BottomSheetHandle>();
