import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { sayAloud } from '../Text/sayAloud';
import { DEFAULT_OPTIONS, type ToastOptions, withDefaults } from './toastOptions';
import { useTimeout } from './useTimeout';

/** The one toast of a host. A new one takes its place at once, and its time begins anew. */
export function useToast({ defaultOptions }: { defaultOptions: ToastOptions }) {
  const defaults = withDefaults(defaultOptions, DEFAULT_OPTIONS);
  const [{ isVisible, text, title, options }, setToast] = useState({
    isVisible: false,
    text: '',
    title: '',
    options: defaults,
  });
  // A toast may be hidden before it was drawn.
  const latest = useRef(options);

  const setHidden = () => setToast((toast) => ({ ...toast, isVisible: false }));
  const { startTimer, clearTimer } = useTimeout(() => {
    setHidden();
    options.onHide();
  }, options.visibilityTime);
  const startCounting = useEffectEvent(startTimer);

  useEffect(() => {
    if (isVisible) startCounting();
  }, [isVisible, options]);

  const close = (onHide: () => void) => {
    setHidden();
    clearTimer();
    onHide();
  };

  return {
    isVisible,
    text,
    title,
    options,
    show: ({ text: givenText, title: givenTitle, ...toast }: ToastOptions) => {
      const newText = asText(givenText);
      const newTitle = asText(givenTitle);
      const next = withDefaults(toast, defaults);
      latest.current = next;
      setToast({ isVisible: true, text: newText, title: newTitle, options: next });
      sayAloud(`${newTitle} ${newText}`);
      next.onShow();
    },
    hide: () => close(latest.current.onHide),
    /** A person's swipe is reported to the host, not to whoever raised the toast. */
    swipeAway: () => close(defaults.onHide),
  };
}

/** Callers pass on what an answer says, and drawing anything but a text would end the app. */
const asText = (value: unknown) => (typeof value === 'string' ? value : '');
