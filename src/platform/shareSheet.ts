import { cacheDirectory, deleteAsync, moveAsync } from 'expo-file-system/legacy';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';

export interface Sharing {
  isShared: boolean;
  /** Who took the text. Android never says, and takes a closed sheet for a shared text. */
  target?: string;
}

/** Offers a text to the phone's other apps. Rejects when it fails. */
export async function shareText(text: string): Promise<Sharing> {
  const { action, activityType } = await Share.share({ message: text });
  return { isShared: action === Share.sharedAction, target: activityType ?? undefined };
}

/** Offers a page as a PDF file of the given name. Rejects when it fails. */
export async function sharePdf(html: string, name: string, title: string): Promise<Sharing> {
  const { uri } = await printToFileAsync({ html });
  // The printer chooses a name itself, and people see the file's name where they send it.
  const file = `${cacheDirectory}${name}.pdf`;
  await deleteAsync(file, { idempotent: true });
  await moveAsync({ from: uri, to: file });

  if (Platform.OS === 'ios') {
    const { action } = await Share.share({ url: file, title });
    return { isShared: action === Share.sharedAction };
  }
  // Android's sheet takes files in this way alone, and doesn't say what became of them.
  await shareAsync(file, { mimeType: 'application/pdf', dialogTitle: title });
  return { isShared: false };
}
