import { createContext, isValidElement, memo, useContext, useLayoutEffect } from 'react';
import { type CellRendererProps, View } from 'react-native';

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

type Values = Record<string, unknown>;

/** Compares what two lists or records hold. */
function areAlike(last: Values, next: Values, areEqual: typeof Object.is) {
  const names = Object.keys(next);
  return (
    names.length === Object.keys(last).length &&
    names.every((name) => areEqual(last[name], next[name]))
  );
}

const areElementsAlike = (last: unknown, next: unknown) =>
  last === next ||
  (isValidElement<Values>(last) &&
    isValidElement<Values>(next) &&
    last.type === next.type &&
    last.key === next.key &&
    areAlike(last.props, next.props, Object.is));
