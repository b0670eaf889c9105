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
