import { type RefObject, useRef } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  TextInput,
  type View,
} from 'react-native';

/** What stays free below the field. */
const DISTANCE = 24;

/** For a scroll view and the page in it: shows the field in use again when the keyboard has pushed it out of sight. */
export function useFieldInView(scrollView: RefObject<ScrollView | null>) {
  const page = useRef<View>(null);
  const offset = useRef(0);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height: visible } = nativeEvent.layout;
    if (!page.current) return;
    const field = TextInput.State.currentlyFocusedInput();
    field?.measureLayout(page.current, (_x, y, _width, height) => {
      const end = y + height + DISTANCE;
      if (end > offset.current + visible) scrollView.current?.scrollTo({ y: end - visible });
    });
  };
  return { scroller: { onScroll, onLayout }, page };
}
