import { isValidElement, memo, type ReactElement } from 'react';

/** Draws the element in it again only when that says something else, whatever goes on around it. */
export const OnlyWhenNew = memo(
  ({ children }: { children: ReactElement }) => children,
  (last, next) => areElementsAlike(last.children, next.children),
);

type Values = Record<string, unknown>;

/** Compares what two lists or records hold. */
export function areAlike(last: Values, next: Values, areEqual: typeof Object.is): boolean {
  const names = Object.keys(next);
  return (
    names.length === Object.keys(last).length &&
    names.every((name) => areEqual(last[name], next[name]))
  );
}

export const areElementsAlike = (last: unknown, next: unknown): boolean =>
  last === next ||
  (isValidElement<Values>(last) &&
    isValidElement<Values>(next) &&
    last.type === next.type &&
    last.key === next.key &&
    areAlike(last.props, next.props, Object.is));
