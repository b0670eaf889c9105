import { useEffect, useState, useSyncExternalStore } from 'react';

import { onPageLeft } from '#/services/navigation/onPageLeft';

import { lazyPart } from '../Screen/lazyPart';
import { getBottomSheetModalRef, setBottomSheetModalRef } from './bottomSheetModalRef';
import type { BottomSheetModalProps } from './bottomSheetProps';
import { createSheetController } from './sheetController';

const SheetWindow = lazyPart(() => import('./SheetWindow'), 'SheetWindow');

interface CustomBottomSheetProps {
  /** Recordings leave the sheet out. */
  isPrivate?: boolean;
}

/** The app's one sheet from the bottom edge. A new one replaces what the open one shows. */
export function CustomBottomSheet({ isPrivate }: CustomBottomSheetProps) {
  const [sheet] = useState(createSheetController);
  const { stage, properties } = useSyncExternalStore(sheet.subscribe, sheet.read);

  useEffect(() => {
    setBottomSheetModalRef(sheet);
    return () => setBottomSheetModalRef(null);
  }, [sheet]);

  const isOpen = stage === 'open';
  useEffect(() => {
    if (isOpen) return onPageLeft(sheet.hide);
  }, [sheet, isOpen, properties]);

  return stage === 'closed' ? null : <SheetWindow sheet={sheet} isPrivate={isPrivate} />;
}

CustomBottomSheet.show = (sheet: BottomSheetModalProps) => getBottomSheetModalRef()?.show(sheet);
CustomBottomSheet.hide = () => getBottomSheetModalRef()?.hide();
CustomBottomSheet.getState = () => getBottomSheetModalRef()?.getState();
