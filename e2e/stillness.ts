import type { Page } from '@playwright/test';

/** Runs in the page: notes what moves while neither splash nor veil lies over it. */
function watch() {
  const jumps: string[] = [];
  const frames: { time: number; isCovered: boolean }[] = [];
  Object.assign(window, { jumps });

  const look = () => {
    const cover = document.querySelector('[data-testid=loading], [data-testid=splash]');
    frames.push({ time: performance.now(), isCovered: cover !== null });
    requestAnimationFrame(look);
  };
  look();
  // People press what they have seen in the frame before.
  const wasCovered = (time: number) =>
    frames.filter((frame) => frame.time < time).at(-2)?.isCovered ?? true;

  new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) {
      if (wasCovered(entry.startTime)) continue;
      for (const { node, previousRect, currentRect } of Reflect.get(entry, 'sources')) {
        const what = node?.textContent?.slice(0, 60);
        jumps.push(`"${what}" from ${previousRect.y} to ${currentRect.y}`);
      }
    }
  }).observe({ type: 'layout-shift' });
}

export const watchJumps = (page: Page): Promise<void> => page.evaluate(watch);

/** Whatever has moved under people's fingers since. */
export const readJumps = (page: Page): Promise<string[]> =>
  page.evaluate(() => Reflect.get(window, 'jumps'));
