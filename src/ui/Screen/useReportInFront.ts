import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { report } from '#/platform/attempt';

/** Reports what a page shows, once for each subject, and never from beneath another page. */
export function useReportInFront(subject: unknown, tell: () => void): void {
  const isInFront = useIsFocused();
  const reported = useRef<unknown>(undefined);
  const send = useEffectEvent(tell);

  useEffect(() => {
    if (!isInFront || subject === undefined || subject === reported.current) return;
    reported.current = subject;
    report(() => send());
  }, [isInFront, subject]);
}
