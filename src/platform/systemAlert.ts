import { Alert } from 'react-native';

import type { AlertQuestion } from './systemAlert.types';

/** Asks in the system's own dialog before something is lost. True when the user goes on. */
export const confirmInAlert = ({ title, message, no, yes }: AlertQuestion): Promise<boolean> =>
  new Promise((answer) => {
    Alert.alert(title, message, [
      { text: no, style: 'cancel', onPress: () => answer(false) },
      { text: yes, style: 'destructive', onPress: () => answer(true) },
    ]);
  });

export const showInAlert = (text: string): void => Alert.alert(text);
