/**
 * For `refetchInterval`: asks again after so many milliseconds until there is an answer. It is for what nobody asks for anew,
 * and the page has no failure to show without.
 */
export const untilKnown =
  (after?: number) =>
  ({ state }: { state: { data: unknown } }): number | false | undefined =>
    state.data ? false : after;
