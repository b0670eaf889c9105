import { hostHolder } from '../overlayHosts';

interface SplashHandle {
  play: () => void;
  stop: () => void;
}

export const { get: getSplashRef, set: setSplashRef } = hostHolder<SplashHandle>();
