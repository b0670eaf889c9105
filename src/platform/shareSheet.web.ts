import { record } from './recorder';

export interface Sharing {
  isShared: boolean;
  target?: string;
}

export async function shareText(text: string): Promise<Sharing> {
  record('phone', 'shareText', text);
  return { isShared: true, target: 'browser' };
}

export async function sharePdf(html: string, name: string, title: string): Promise<Sharing> {
  record('phone', 'sharePdf', name, title, html);
  return { isShared: true };
}
