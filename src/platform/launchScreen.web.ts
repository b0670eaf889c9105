// A browser has no launch screen.
export const keepLaunchScreen = (): void => undefined;
export const hideLaunchScreen = (): void => undefined;
