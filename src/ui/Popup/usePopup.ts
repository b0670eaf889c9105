import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { viewPopUpEvent } from '#/analytics/overlayEvents';
import { currentMerchant } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { onPageLeft } from '#/services/navigation/onPageLeft';
import { useAuthContext } from '#/services/session/auth.context';

import { noteNewSight } from '../Touchable/strayTaps';
import { popupIsOpen } from './popupIsOpen';
import type { PopupOptions } from './popupOptions';

interface PopupState {
  isVisible: boolean;
  isLoading: boolean;
  options: PopupOptions;
  /** Counts the openings: what a person typed belongs to one of them. */
  opening: number;
}

const closed: PopupState = { isVisible: false, isLoading: false, options: {}, opening: 0 };

/** Longer than any phone takes to fade a window out. Android doesn't tell when it is gone. */
const FADE = 500;

export function usePopup() {
  const { isLoggedIn } = useAuthContext();
  const [popup, setPopup] = useState(closed);
  const { isVisible } = popup;

  // The question that nobody has answered yet.
  const asked = useRef<PopupOptions>(null);
  const ask = (next: PopupOptions | null) => {
    const last = asked.current;
    asked.current = next;
    if (last?.onUnanswered !== next?.onUnanswered) last?.onUnanswered?.();
  };
  useEffect(() => () => asked.current?.onUnanswered?.(), []);

  useEffect(() => {
    if (!isVisible) return;
    popupIsOpen.write(true);
    return () => popupIsOpen.write(false);
  }, [isVisible]);

  // Its buttons speak to the page that it was shown on, as a rule.
  const { options } = popup;
  const leavePage = () => {
    setPopup((current) =>
      current.options.isAboveAllPages ? current : { ...current, isVisible: false },
    );
    if (!asked.current?.isAboveAllPages) ask(null);
  };
  const onLeft = useEffectEvent(leavePage);
  useEffect(() => {
    if (!isVisible) return;
    return onPageLeft(() => onLeft());
  }, [isVisible, options]);

  // A popup that fades keeps its texts until it cannot be seen any more. One that was shown meanwhile keeps
  // them for good.
  useEffect(() => {
    if (isVisible) return;
    const onDismissed = () =>
      setPopup((current) =>
        current.isVisible ? current : { ...closed, opening: current.opening },
      );
    const timer = setTimeout(onDismissed, FADE);
    return () => clearTimeout(timer);
  }, [isVisible]);

  return {
    ...popup,
    show: (options: PopupOptions) => {
      setPopup((current) => ({
        ...current,
        isVisible: true,
        options,
        opening: current.isVisible ? current.opening : current.opening + 1,
      }));
      ask(options);
      // One that somebody types in is shown anew with each letter.
      const isAnother =
        !isVisible ||
        options.title !== popup.options.title ||
        options.description !== popup.options.description;
      if (!isAnother) return;
      noteNewSight();
      if (options.title || options.description) {
        viewPopUpEvent(currentMerchant.read(), isLoggedIn, options, currentRouteName());
      }
    },
    hide: (only?: PopupOptions) => {
      noteNewSight();
      setPopup((current) =>
        only && only !== current.options ? current : { ...current, isVisible: false },
      );
      if (!only || only === asked.current) ask(null);
    },
    leavePage,
    /** A button was pressed: from now on its handler has the word. */
    noteAnswer: () => {
      asked.current = null;
    },
    showLoading: () => setPopup((current) => ({ ...current, isLoading: true })),
    hideLoading: () => setPopup((current) => ({ ...current, isLoading: false })),
  };
}
