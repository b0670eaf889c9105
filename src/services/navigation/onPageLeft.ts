import { currentPageKey, navigationRef } from './navigationRef';

/** Code that shows something and leads on does both at once, in milliseconds. */
const AT_ONCE = 500;

/**
 * For what stands above the pages and belongs to one of them: calls the function when another page comes to the front.
 * What is shown on the way to a page belongs to that one.
 */
export function onPageLeft(leave: () => void): () => void {
  const shownAt = Date.now();
  let page = currentPageKey();
  return navigationRef.addListener('state', () => {
    if (currentPageKey() === page) return;
    page = currentPageKey();
    if (Date.now() - shownAt > AT_ONCE) leave();
  });
}
