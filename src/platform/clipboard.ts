import { setStringAsync } from 'expo-clipboard';

/** Puts a text where the phone's other apps can paste it from. */
export const copyToClipboard = async (text: string): Promise<void> => {
  await setStringAsync(text);
};
