import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { onBackKey } from '#/platform/backKey';
import { onConnectionChange, readIsConnected } from '#/platform/connection';

import { NetworkCheckView } from './NetworkCheckView';

/**
 * Lies over all pages while there is no connection, and leaves by itself. It is no page of its own: nobody has left the
 * one beneath, so what was begun there goes on, with all that was typed.
 */
export function NetworkCheckScreen() {
  const [isOpen, setIsOpen] = useState(false);

  useEffect(
    () =>
      onConnectionChange((isConnected) => {
        if (isConnected !== null) setIsOpen(!isConnected);
      }),
    [],
  );

  useEffect(() => {
    if (!isOpen) return;
    Keyboard.dismiss();
    return onBackKey(() => {
      setIsOpen(false);
      return true;
    });
  }, [isOpen]);

  const lookAgain = async () => {
    if (await readIsConnected()) setIsOpen(false);
  };

  return isOpen && <NetworkCheckView onPressAgain={() => void lookAgain()} />;
}
