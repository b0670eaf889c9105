import { TextDecoder, TextEncoder } from 'node:util';

// What every browser has and the test environment lacks.
Object.assign(globalThis, { TextDecoder, TextEncoder });

window.matchMedia ??= (query) =>
  Object.assign(new EventTarget(), {
    matches: false,
    media: query,
    onchange: null,
    addListener: () => undefined,
    removeListener: () => undefined,
  });

globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

globalThis.IntersectionObserver ??= class {
  root = null;
  rootMargin = '';
  scrollMargin = '';
  thresholds = [];
  observe() {}
  unobserve() {}
  disconnect() {}
  takeRecords = () => [];
};

// To work out one element's style takes the test environment ten milliseconds, and every question by role asks for
// hundreds. What is dressed alike, in a parent that is, looks alike.
const workOut = window.getComputedStyle.bind(window);
const looks = new Map<string, CSSStyleDeclaration>();

window.getComputedStyle = (element, pseudo) => {
  const { parentElement: parent } = element;
  const dress = [
    element.tagName,
    ...['class', 'style', 'hidden'].map((name) => element.getAttribute(name)),
    pseudo,
    parent?.getAttribute('class'),
    parent && window.getComputedStyle(parent).visibility,
  ].join('|');
  const look = looks.get(dress) ?? workOut(element, pseudo);
  looks.set(dress, look);
  return look;
};

// Whoever draws shapes on a map looks for it first.
Object.assign(SVGSVGElement.prototype, { createSVGRect: () => undefined });
