const PRESSABLE = ['button', 'link', 'menuitem', 'tab', 'checkbox', 'radio', 'switch']
  .map((role) => `[role~=${role}]`)
  .concat('a', 'button', 'input', 'textarea', '[tabindex="0"]:not([role=presentation])')
  .join();

/** What no test of a screen would notice by itself. */
export const pageFaults = (): string[] => [
  ...partsOf(
    PRESSABLE,
    (part) => !nameOf(part) && part.getAttribute('aria-hidden') !== 'true',
    'Can be pressed, but has no name',
  ),
  // The kit's views, as the browser's version marks them.
  ...partsOf('[class*=css-view-]', hasBareText, 'Phones crash on text outside a text element'),
];

const partsOf = (selector: string, isFaulty: (part: Element) => boolean, fault: string) =>
  [...document.querySelectorAll(selector)]
    .filter(isFaulty)
    .map((part) => `${fault}: ${part.outerHTML.slice(0, 500)}`);

/** Who listens to the page instead of looking at it cannot tell what a part without one is for. */
const nameOf = (part: Element) =>
  part.getAttribute('aria-label') ||
  part.getAttribute('aria-labelledby') ||
  part.getAttribute('placeholder') ||
  part.textContent?.trim() ||
  part.querySelector('[aria-label], img[alt]:not([alt=""])');

/** Such as the 0 of `{count && …}`. */
const hasBareText = ({ childNodes }: Element) =>
  [...childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent !== '');
