import type { View } from 'react-native';

/** The open layers, each with what had the focus before it. */
const layers: { layer: View; opener: Element | null }[] = [];

/** The next press of the tab key goes to the dialog's first control, and once it is gone to where it was opened. */
export function moveFocusInto(dialog: View | null): void {
  if (dialog) {
    layers.push({ layer: dialog, opener: document.activeElement });
    dialog.focus();
  } else giveFocusBack();
}

/** Keys must not press again what lies beneath a veil. Whoever types goes on typing. */
export function moveFocusFromButtons(veil: View | null): void {
  if (veil && document.activeElement?.matches('input, textarea')) {
    layers.push({ layer: veil, opener: null });
  } else moveFocusInto(veil);
}

function giveFocusBack() {
  const { layer, opener } = layers.pop() ?? {};
  const focused = document.activeElement;
  // Something else may have taken the focus meanwhile, such as the first field of a new screen.
  const isLeft = layer instanceof HTMLElement && layer.contains(focused);
  if ((isLeft || focused === document.body) && opener instanceof HTMLElement) {
    opener.focus({ preventScroll: true });
  }
}

/**
 * A browser frames what has the focus also where the app has put it there, such as a dialog's first button. The
 * frame is for those who use keys.
 */
export function showFocusForKeys(): void {
  const style = document.createElement('style');
  style.textContent = ':root:not(.uses-keys) :focus { outline: none !important; }';
  document.head.append(style);

  const usesKeys = (isTrue: boolean) =>
    document.documentElement.classList.toggle('uses-keys', isTrue);
  window.addEventListener('keydown', ({ key }) => key === 'Tab' && usesKeys(true), true);
  window.addEventListener('pointerdown', () => usesKeys(false), true);
}
