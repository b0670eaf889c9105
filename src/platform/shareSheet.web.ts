import { record } from './recorder';

export async function shareText(text: string): Promise<boolean> {
  record('phone', 'shareText', text);
  return true;
}
