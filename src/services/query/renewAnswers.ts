import type { Query } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** Marks a query whose answer is the same for everybody, as `meta`. */
export const SAME_FOR_ALL = { isSameForAll: true };

/**
 * Asks the back end anew for all that is on the screen, and forgets its other answers. What the app itself keeps
 * in the cache stays. After a sign-in, so does what is the same for everybody.
 */
export async function renewAnswers({ isForSignIn = false } = {}): Promise<void> {
  const predicate = (query: Query) =>
    isAnswer(query) && !(isForSignIn && query.meta?.isSameForAll === true);
  queryClient.removeQueries({ type: 'inactive', predicate });
  await queryClient.refetchQueries({ type: 'active', predicate });
}

const isAnswer = ({ options }: Query) => options.queryFn !== undefined;
