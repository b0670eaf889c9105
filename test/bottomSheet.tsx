import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps, Pressable, ScrollView, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** How long the sheet takes to slide in or out. */
export const SLIDE = 100;

type SheetProps = PropsWithChildren<Omit<BottomSheetProps, 'children'>> & {
  ref?: Ref<{ snapToIndex: (index: number) => void; forceClose: () => void }>;
};

/**
 * Stands in for the sheet, which measures the window before it moves: nothing has a size in the test
 * environment. It slides and reports like the real one. A press on "sheet-backdrop" closes it.
 */
export default function BottomSheet({ ref, children, footerComponent, ...props }: SheetProps) {
  const notices = useRef(props);
  const position = useRef(-1);
  const slide = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    notices.current = props;
  });

  const moveTo = (index: number) => {
    clearTimeout(slide.current);
    notices.current.onAnimate?.(position.current, index, 0, 0);
    slide.current = setTimeout(() => {
      if (index !== position.current) notices.current.onChange?.(index, 0, 0);
      position.current = index;
      if (index === -1) notices.current.onClose?.();
    }, SLIDE);
  };

  useEffect(() => {
    moveTo(notices.current.index ?? 0);
    return () => clearTimeout(slide.current);
  }, []);
  useImperativeHandle(ref, () => ({
    snapToIndex: () => undefined,
    forceClose: () => moveTo(-1),
  }));

  const Footer = footerComponent;
  const footerPosition = useSharedValue(0);
  return (
    <View>
      <View
        testID="sheet-backdrop"
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => moveTo(-1)}
      />
      {children}
      {Footer && <Footer animatedFooterPosition={footerPosition} />}
    </View>
  );
}

const Children = ({ children }: PropsWithChildren) => children;

export const BottomSheetModalProvider = Children;
export const BottomSheetFooter = Children;
export const BottomSheetBackdrop = () => null;
export const BottomSheetScrollView = ScrollView;
export const useBottomSheetInternal = () => null;

/** All rows are there. A press on one brings it to the top, as scrolling does. */
export function BottomSheetFlatList<Item>({
  renderItem,
  onScroll,
  initialScrollIndex: _,
  ...rest
}: Omit<FlatListProps<Item>, 'onScroll'> & {
  onScroll?: (event: { nativeEvent: { contentOffset: { x: number; y: number } } }) => void;
}) {
  const bringToTop = (index: number) => {
    const y = rest.getItemLayout?.(rest.data, index).offset ?? 0;
    onScroll?.({ nativeEvent: { contentOffset: { x: 0, y } } });
  };
  return (
    <FlatList
      {...rest}
      initialNumToRender={rest.data?.length}
      renderItem={(row) => (
        <Pressable onPress={() => bringToTop(row.index)}>{renderItem?.(row)}</Pressable>
      )}
    />
  );
}
