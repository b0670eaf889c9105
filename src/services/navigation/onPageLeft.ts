import { navigationRef } from './navigationRef';

/** Code that shows something and leads on does both at once, in milliseconds. */
const AT_ONCE = 500;

/**
 * For what stands above the pages and belongs to one of them: calls the function when another page comes to the front.
 * What is shown on the way to a page belongs to that one.
 */
export function onPageLeft(leave: () => void): () => void {
  const shownAt = Date.now();
  let page = pagesInFront().at(-1);
  return navigationRef.addListener('state', () => {
    const now = pagesInFront();
    // Tabs that are just opening have no page in them yet.
    const isLeft = page !== undefined && !now.includes(page);
    page = now.at(-1);
    if (isLeft && Date.now() - shownAt > AT_ONCE) leave();
  });
}

/** The key of the page in front, after that of the tabs that hold it. */
function pagesInFront(): (string | undefined)[] {
  if (!navigationRef.isReady()) return [];
  const root = navigationRef.getRootState();
  return [root?.routes[root.index]?.key, navigationRef.getCurrentRoute()?.key];
}
