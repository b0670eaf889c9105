import { act } from '@testing-library/react';

/** Gives an element a size, as the browser does; nothing has one in the test environment. */
export function layOut(element: Element | null, size: { width?: number; height?: number }): void {
  const layout = { x: 0, y: 0, width: 0, height: 0, ...size };
  // The kit keeps the handler on the element.
  const onLayout: unknown = element && Reflect.get(element, '__reactLayoutHandler');
  if (typeof onLayout !== 'function') throw new Error('The element does not ask for its size.');
  act(() => onLayout({ nativeEvent: { layout } }));
}
