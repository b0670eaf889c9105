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
