import NetInfo from '@react-native-community/netinfo';

// The phone's own word is enough. By itself the library also asks an address on the internet, again and again.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Whether there is a connection at this moment. Null: the phone doesn’t know yet. */
export const readIsConnected = async (): Promise<boolean | null> =>
  (await NetInfo.refresh()).isConnected;

export const onConnectionChange = (listener: (isConnected: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => listener(isConnected));

/** Calls each time that the connection is back after it was gone, also if it was gone before somebody began to listen. */
export function onConnectionBack(listener: () => void): () => void {
  let wasGone = false;
  return onConnectionChange((isConnected) => {
    if (isConnected === null) return;
    const isBack = isConnected && wasGone;
    wasGone = !isConnected;
    if (isBack) listener();
  });
}
