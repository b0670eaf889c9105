import { useBottomSheetInternal } from '@gorhom/bottom-sheet';

/**
 * For text fields: the sheet makes room for the keyboard only when it knows that the field which has it lies
 * in the sheet. Outside a sheet nothing happens.
 */
export function useSheetKeyboard() {
  const sheet = useBottomSheetInternal(true);
  const tell = (target?: number) =>
    sheet?.animatedKeyboardState.set((keyboard) => ({ ...keyboard, target }));

  return { onFocus: (field: number) => tell(field), onBlur: () => tell(undefined) };
}
