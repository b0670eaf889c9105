import { APP_SCHEME } from './appScheme';
import { onHappening } from './feed';
import { record } from './recorder';

/** What the page's address names beyond the page itself, as a link. */
export async function readLaunchLink(): Promise<string | null> {
  const path = location.pathname.slice(1) + location.search;
  return path && APP_SCHEME + path;
}

export const onLink = (listener: (url: string) => void): (() => void) =>
  onHappening('link', (url) => listener(String(url)));

export function openLink(url: string): void {
  record('appLinks', 'open', url);
  // A browser knows nothing of the app's own links: they come straight back.
  if (url.startsWith(APP_SCHEME)) window.dispatchEvent(new CustomEvent('link', { detail: url }));
  else window.open(url, '_blank', 'noopener');
}

export async function tryLink(url: string): Promise<boolean> {
  openLink(url);
  return true;
}
