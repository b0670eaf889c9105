import type { Query } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/**
 * Asks the back end anew for all that is on the screen, and forgets its other answers. What the app itself keeps
 * in the cache stays.
 */
export async function renewAnswers(): Promise<void> {
  queryClient.removeQueries({ type: 'inactive', predicate: isAnswer });
  await queryClient.refetchQueries({ type: 'active', predicate: isAnswer });
}

const isAnswer = ({ options }: Query) => options.queryFn !== undefined;
