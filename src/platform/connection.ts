import NetInfo, { useNetInfo } from '@react-native-community/netinfo';

/** Whether there is a connection. Null: the phone doesn't know yet. */
export const readIsConnected = async (): Promise<boolean | null> =>
  (await NetInfo.fetch()).isConnected;

export const onConnectionChange = (listener: (isConnected: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => listener(isConnected));

export const useIsConnected = (): boolean | null => useNetInfo().isConnected;
