import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

/** In milliseconds. Longer than an iPhone takes to slide a window out. */
const SLIDE = 600;

/**
 * Whether a window that slides may show. On iPhones one that is shown again while it still slides out stays for good,
 * unseen, and takes every touch: there it waits.
 */
export function useSlidingWindow(isWanted: boolean): boolean {
  const [wasWanted, setWasWanted] = useState(isWanted);
  const [isSliding, setIsSliding] = useState(false);
  if (isWanted !== wasWanted) {
    setWasWanted(isWanted);
    // A window that still waits has nothing to slide.
    if (!isWanted && !isSliding) setIsSliding(Platform.OS === 'ios');
  }

  useEffect(() => {
    if (!isSliding) return;
    const timer = setTimeout(() => setIsSliding(false), SLIDE);
    return () => clearTimeout(timer);
  }, [isSliding]);

  return isWanted && !isSliding;
}
