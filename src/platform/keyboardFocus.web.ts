import { useState } from 'react';
import type { View } from 'react-native';

/** The open layers, the lowest first, each with what had the focus before it. */
let layers: { element: HTMLElement; opener: Element | null; letsType: boolean }[] = [];

/** What lies beneath a layer, and can have no focus as long as it does. */
let covered: HTMLElement[] = [];

/**
 * For the element of a dialog: keys and screen readers stay in it until it is gone, and then go on where it was opened.
 */
export const useFocusInside = () => useState(() => layer(() => false))[0];

/** The same for a veil: keys must not press again what lies beneath it. But whoever types goes on typing. */
export const useFocusFromButtons = () =>
  useState(() => layer(() => document.activeElement?.matches('input, textarea') ?? false))[0];

function layer(mayType: () => boolean) {
  let element: HTMLElement | undefined;
  return (view: View | null) => {
    const next: unknown = view;
    if (next instanceof HTMLElement) {
      element = next;
      const letsType = mayType();
      layers = [...layers, { element, opener: document.activeElement, letsType }];
      if (!letsType) element.focus();
      cover();
    } else {
      const gone = layers.find((one) => one.element === element);
      layers = layers.filter((one) => one !== gone);
      cover();
      if (gone && !gone.letsType) giveFocusBack(gone);
    }
  };
}

/** Messages go on being told above all layers. */
function cover() {
  const beneath = layers
    .filter(({ letsType }) => !letsType)
    .flatMap(({ element }) => elementsBefore(element))
    .filter((element) => element.getAttribute('aria-live') === null);
  covered.forEach((element) => (element.inert = false));
  beneath.forEach((element) => (element.inert = true));
  covered = beneath;
}

const elementsBefore = (element: HTMLElement): HTMLElement[] => {
  const siblings = Array.from(element.parentElement?.children ?? []);
  return siblings.slice(0, siblings.indexOf(element)).filter((one) => one instanceof HTMLElement);
};

function giveFocusBack({ element, opener }: (typeof layers)[number]) {
  const focused = document.activeElement;
  // Something else may have taken the focus meanwhile, such as the first field of a new screen.
  const isLeft = element.contains(focused) || focused === document.body;
  if (isLeft && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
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
