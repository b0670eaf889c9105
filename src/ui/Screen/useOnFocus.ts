import { useIsFocused } from '@react-navigation/native';

import { useWhen } from './useOnChange';

/** Runs when the page opens, and each time that it is in front again. */
export const useOnFocus = (run: () => void): void => useWhen(useIsFocused(), run);
