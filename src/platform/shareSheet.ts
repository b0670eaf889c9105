import { Share } from 'react-native';

/** Offers a text to the phone's other apps. Tells whether the user passed it on; rejects when it fails. */
export async function shareText(text: string): Promise<boolean> {
  const { action } = await Share.share({ message: text });
  return action === Share.sharedAction;
}
