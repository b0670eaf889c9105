import { BackHandler } from 'react-native';

/** Answers true when it has dealt with the press. */
export type BackKeyHandler = () => boolean;

/** The newest handler is offered a press first. Gives the way to take the handler back. */
export function onBackKey(handler: BackKeyHandler): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const leaveApp = (): void => BackHandler.exitApp();
