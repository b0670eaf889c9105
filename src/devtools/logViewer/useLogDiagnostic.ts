import { useEffect } from 'react';

/** Opens the log of the requests when the phone is shaken. */
export function useLogDiagnostic(): void {
  useEffect(() => {
    // The condition stands here in full, around the import, so that production builds leave the viewer out.
    if (process.env.EXPO_PUBLIC_ENV !== 'PROD') {
      const listening = import('./openOnShake').then(({ openOnShake }) => openOnShake());
      return () => void listening.then((stop) => stop());
    }
  }, []);
}
