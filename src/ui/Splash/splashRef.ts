import { hostHolder } from '../overlayHosts';

export interface SplashHandle {
  play: () => void;
  stop: () => void;
}

export const { get: getSplashRef, set: setSplashRef } = hostHolder<SplashHandle>();
