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

// Whoever draws shapes on a map looks for it first.
Object.assign(SVGSVGElement.prototype, { createSVGRect: () => undefined });

// A finger that comes down on what can be swiped holds it.
Object.assign(Element.prototype, {
  hasPointerCapture: () => false,
  setPointerCapture: () => undefined,
  releasePointerCapture: () => undefined,
});
