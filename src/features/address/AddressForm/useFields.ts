import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { InputHandle } from '#/ui/Input/Input';

/** Remembers the fields of a page by their names: how high each stands, and how it gets the keyboard. */
export function useFields<Name extends string>() {
  const [fields] = useState(() => {
    const tops = new Map<Name, number>();
    const inputs = new Map<Name, InputHandle | null>();
    return {
      topOf: (name: Name) => tops.get(name) ?? 0,
      /** For the part of the page that holds these fields. */
      keepTopOf: (...names: Name[]) => ({
        onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
          names.forEach((name) => tops.set(name, nativeEvent.layout.y)),
      }),
      focus: (name: Name) => inputs.get(name)?.focus(),
      refOf: (name: Name) => (input: InputHandle | null) => void inputs.set(name, input),
    };
  });
  return fields;
}
