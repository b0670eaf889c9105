import type { View } from 'react-native';

let opener: Element | null = null;

/** The next press of the tab key goes to the dialog's first control, and once it is gone to where it was opened. */
export function moveFocusInto(dialog: View | null): void {
  if (dialog) {
    opener = document.activeElement;
    dialog.focus();
  } else if (opener instanceof HTMLElement) {
    opener.focus({ preventScroll: true });
  }
}
