import { report } from './attempt';
import { record } from './recorder';

/** A browser may refuse a page that isn't in front; what was copied is on the record then. */
export async function copyToClipboard(text: string): Promise<void> {
  record('phone', 'copyToClipboard', text);
  report(() => navigator.clipboard.writeText(text));
}
