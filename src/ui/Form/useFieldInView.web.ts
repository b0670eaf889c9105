import type { Ref } from 'react';
import type { View } from 'react-native';

/** Browsers see to it themselves. */
export const useFieldInView = (): { scroller: object; page?: Ref<View> } => ({ scroller: {} });
