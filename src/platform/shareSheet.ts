import { Share } from 'react-native';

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
