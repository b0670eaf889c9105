import { onHappening } from './feed';
import { record } from './recorder';

/** The page's address, as far as it names more than the page itself. */
export const readLaunchLink = async (): Promise<string | null> =>
  location.pathname === '/' && !location.search ? null : location.href;

export const onLink = (listener: (url: string) => void): (() => void) =>
  onHappening('link', (url) => listener(String(url)));

export function openLink(url: string): void {
  record('appLinks', 'open', url);
  window.open(url, '_blank', 'noopener');
}

export async function tryLink(url: string): Promise<boolean> {
  openLink(url);
  return true;
}
