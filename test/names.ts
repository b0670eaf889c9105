const PRESSABLE = ['button', 'link', 'menuitem', 'tab', 'checkbox', 'radio', 'switch']
  .map((role) => `[role~=${role}]`)
  .concat('a', 'button', 'input', 'textarea', '[tabindex="0"]:not([role=presentation])')
  .join();

/**
 * What can be pressed and has no name. Who listens to the page instead of looking at it cannot tell what such a
 * part is for.
 */
export const namelessParts = (): string[] =>
  [...document.querySelectorAll(PRESSABLE)]
    .filter((element) => !nameOf(element))
    .map((element) => (element.cloneNode() as Element).outerHTML);

const nameOf = (element: Element) =>
  element.getAttribute('aria-label') ||
  element.getAttribute('aria-labelledby') ||
  element.getAttribute('placeholder') ||
  element.textContent?.trim() ||
  element.querySelector('[aria-label], img[alt]:not([alt=""])');
