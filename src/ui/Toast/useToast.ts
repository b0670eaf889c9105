import { useEffect, useEffectEvent, useRef, useState } from 'react';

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
    show: (toast: ToastOptions) => {
      const next = withDefaults(toast, defaults);
      latest.current = next;
      setToast({
        isVisible: true,
        text: toast.text ?? '',
        title: toast.title ?? '',
        options: next,
      });
      next.onShow();
    },
    hide: () => close(latest.current.onHide),
    /** A person's swipe is reported to the host, not to whoever raised the toast. */
    swipeAway: () => close(defaults.onHide),
  };
}
