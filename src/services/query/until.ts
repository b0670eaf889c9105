import { queryClient } from './queryClient';

/** Waits for something that the cache will tell, but no longer than the time, in milliseconds. */
export const until = (isSo: () => boolean, patience: number): Promise<void> =>
  new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stopListening();
      resolve();
    };
    const look = () => isSo() && end();
    const timer = setTimeout(end, patience);
    const stopListening = queryClient.getQueryCache().subscribe(look);
    look();
  });
