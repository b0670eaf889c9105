import { useEffect, useEffectEvent, useRef } from 'react';

/** In milliseconds: by then the page has slid in. */
const PAGE_IS_OPEN = 600;

/**
 * Brings the keyboard once the page has opened. What this returns calls it off: whoever is quicker than the keyboard
 * may be busy elsewhere when it comes.
 */
export function useOpeningFocus(focus: () => void): () => void {
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const open = useEffectEvent(focus);

  useEffect(() => {
    opening.current = setTimeout(() => open(), PAGE_IS_OPEN);
    return () => clearTimeout(opening.current);
  }, []);

  return () => clearTimeout(opening.current);
}
