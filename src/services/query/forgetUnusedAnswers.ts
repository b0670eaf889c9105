import { queryClient } from './queryClient';

/** Drops the back end's answers that nothing on the screen uses. What the app itself keeps there stays. */
export const forgetUnusedAnswers = (): void =>
  queryClient.removeQueries({
    type: 'inactive',
    predicate: ({ options }) => options.queryFn !== undefined,
  });
