import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Reports what a page shows, once for each subject, and never from beneath another page. */
export function useReportInFront(subject: unknown, report: () => void): void {
  const isInFront = useIsFocused();
  const reported = useRef<unknown>(undefined);
  const send = useEffectEvent(report);

  useEffect(() => {
    if (!isInFront || subject === undefined || subject === reported.current) return;
    reported.current = subject;
    send();
  }, [isInFront, subject]);
}
