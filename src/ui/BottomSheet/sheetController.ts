import type { LayoutChangeEvent } from 'react-native';

import { noteNewSight } from '../Touchable/strayTaps';
import type { BottomSheetModalProps } from './bottomSheetProps';
import type { PartHeights } from './restingHeights';

interface SheetState {
  /**
   * "falling": a person pulls or taps it away and may still change their mind. "leaving": code has hidden it.
   */
  stage: 'closed' | 'open' | 'falling' | 'leaving';
  /** Tells the sheets of different shows apart, so that a late notice of one never reaches the next. */
  opening: number;
  /** Whether the sheet counts as up: from its first rest after a show until it is hidden. */
  visible: boolean;
  properties: BottomSheetModalProps;
  heights: PartHeights;
}

const nothing: PartHeights = { header: 0, body: 0, footer: 0 };

/** The moving part on the screen. */
interface SheetView {
  snapToIndex: (index: number) => void;
  forceClose: () => void;
}

export type SheetController = ReturnType<typeof createSheetController>;

/**
 * Keeps what the host draws, and decides what the sheet's notices mean. Shows, hides and notices may follow
 * each other faster than anything is drawn, so this stands outside the drawing.
 */
export function createSheetController() {
  let state: SheetState = {
    stage: 'closed',
    opening: 0,
    visible: false,
    properties: {},
    heights: nothing,
  };
  let view: SheetView | null = null;
  const listeners = new Set<() => void>();

  const change = (next: Partial<SheetState>) => {
    if (next.stage && next.stage !== state.stage) noteNewSight();
    state = { ...state, ...next };
    listeners.forEach((listener) => listener());
  };

  const show = (properties: BottomSheetModalProps) => {
    const isOpen = state.stage === 'open';
    // What stays as high as it is doesn't tell its height again.
    const { heights } = state;
    const hasFooter = Boolean(properties.footer ?? properties.options);
    change({
      properties,
      opening: isOpen ? state.opening : state.opening + 1,
      stage: 'open',
      heights: isOpen ? { ...heights, footer: hasFooter ? heights.footer : 0 } : nothing,
    });
  };

  const hide = () => {
    change({ visible: false });
    if (state.stage === 'closed') return;
    // Not drawn yet, perhaps because its code still loads, it must not show up later.
    if (!view) return close();
    change({ stage: 'leaving' });
    view.forceClose();
  };

  const moveTo = (index: number) => {
    const isOpening = index !== -1;
    if (state.stage !== 'leaving') change({ stage: isOpening ? 'open' : 'falling' });
    // Hidden before it had begun to open, the sheet opens all the same and has to be sent back.
    else if (isOpening) view?.forceClose();
  };

  const close = () => {
    change({ stage: 'closed' });
    const { onClose = hide } = state.properties;
    onClose();
  };

  return {
    show,
    hide,
    // A sheet that still slides in is what the back key closes, not the page beneath.
    getState: () => state.visible || state.stage === 'open',
    read: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    setView: (next: SheetView | null) => {
      view = next;
    },
    /** For a part's `onLayout`. */
    measure:
      (part: keyof PartHeights) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        change({ heights: { ...state.heights, [part]: nativeEvent.layout.height } }),
    restAtLowest: () => view?.snapToIndex(0),
    /** What the sheet of one opening reports. */
    noticesOf: (opening: number) => {
      const isCurrent = () => state.opening === opening && state.stage !== 'closed';
      return {
        onAnimate: (_from: number, to: number) => {
          if (isCurrent()) moveTo(to);
        },
        onChange: (index: number) => {
          if (!isCurrent()) return;
          moveTo(index);
          if (state.stage === 'open') change({ visible: true });
        },
        onClose: () => {
          if (isCurrent()) close();
        },
      };
    },
  };
}
