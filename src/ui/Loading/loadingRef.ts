import { hostHolder } from '../overlayHosts';

interface LoadingHandle {
  show: () => void;
  hide: () => void;
}

export const { get: getLoadingRef, set: setLoadingRef } = hostHolder<LoadingHandle>();
