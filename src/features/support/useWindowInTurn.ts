import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { popupIsOpen } from '#/ui/Popup/popupIsOpen';

/** In milliseconds. Longer than an iPhone takes to move a window out of sight. */
const CLOSING = 600;

/**
 * Whether a window that is wanted may show. iPhones open none above another, nor while one still closes: it would stay
 * unseen for good, and take every touch. There it waits for its turn.
 */
export function useWindowInTurn(isWanted: boolean): boolean {
  const isPopupOpen = popupIsOpen.useValue();
  const [isShown, setIsShown] = useState(false);
  const [isFree, setIsFree] = useState(true);

  const isTaken = isShown || isPopupOpen;
  if (isTaken && isFree) setIsFree(false);
  if (isShown && !isWanted) setIsShown(false);
  if (isWanted && isFree && !isTaken) setIsShown(true);

  useEffect(() => {
    if (isTaken) return;
    const timer = setTimeout(() => setIsFree(true), CLOSING);
    return () => clearTimeout(timer);
  }, [isTaken]);

  return Platform.OS === 'ios' ? isShown : isWanted;
}
