import { createContext, memo, useContext, useLayoutEffect } from 'react';
import { type CellRendererProps, View } from 'react-native';

import { areAlike, areElementsAlike } from './OnlyWhenNew';

/** Told the key of each row that is drawn for the first time. */
export const OnRowDrawn = createContext<(key: string) => void>(() => undefined);

/**
 * The place of a row in a long list. A list gives all its rows anew whenever it adds a few: only those that say
 * something else are drawn again.
 */
export const Cell = memo(
  function Cell({ cellKey, index, item, ...view }: CellRendererProps<unknown>) {
    const onDrawn = useContext(OnRowDrawn);
    useLayoutEffect(() => onDrawn(cellKey), [onDrawn, cellKey]);
    return <View {...view} />;
  },
  (last, next) =>
    last.style === next.style &&
    areAlike(Object(last.children), Object(next.children), areElementsAlike),
);
