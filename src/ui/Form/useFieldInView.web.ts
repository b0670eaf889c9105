import type { Ref, RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

type FieldInView = (scrollView: RefObject<ScrollView | null>) => {
  scroller: object;
  page?: Ref<View>;
};

/** Browsers see to it themselves. */
export const useFieldInView: FieldInView = () => ({ scroller: {} });
