import { hostHolder } from '../overlayHosts';

export interface LoadingHandle {
  show: () => void;
  hide: () => void;
}

export const { get: getLoadingRef, set: setLoadingRef } = hostHolder<LoadingHandle>();
