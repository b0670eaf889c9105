import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Remembers at which height of the page its parts begin, by the names of the fields in them. */
export function useFieldTops<Name extends string>() {
  const [fieldTops] = useState(() => {
    const tops = new Map<Name, number>();
    return {
      topOf: (name: Name) => tops.get(name) ?? 0,
      /** For the part that holds these fields. */
      keepTopOf: (...names: Name[]) => ({
        onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
          names.forEach((name) => tops.set(name, nativeEvent.layout.y)),
      }),
    };
  });
  return fieldTops;
}
