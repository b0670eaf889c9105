import { partialMatchKey, type QueryKey, replaceEqualDeep } from '@tanstack/react-query';

import { markSession } from '../session/currentSession';
import { queryClient } from './queryClient';

interface EarlyWrite<Data> {
  /** The answers that the change may concern: all whose keys begin so. */
  queryKey: QueryKey;
  /** What an answer looks like once the call is done. It may run twice. */
  change: (data: Data, queryKey: QueryKey) => Data;
  call: () => Promise<unknown>;
}

/**
 * Shows at once what the back end is still being told. Answers that were under way meanwhile may bring the state
 * of before, so the change is written into them too. When the call fails, all that it has changed is asked again.
 */
export async function writeEarly<Data>({
  queryKey,
  change,
  call,
}: EarlyWrite<Data>): Promise<void> {
  const cache = queryClient.getQueryCache();
  const changed = new Set<string>();

  const write = (query: ReturnType<typeof cache.findAll>[number]) => {
    const { data, dataUpdatedAt } = query.state;
    const next = data && replaceEqualDeep(data, change(data as Data, query.queryKey));
    if (!next || next === data) return;
    changed.add(query.queryHash);
    // It doesn't make the answer any younger.
    query.setData(next, { updatedAt: dataUpdatedAt, manual: true });
  };

  cache.findAll({ queryKey }).forEach(write);
  const isSameSession = markSession();
  const stopListening = cache.subscribe((event) => {
    // Nobody hears what has become of an ended session's call, and the next one has answers of its own.
    if (!isSameSession()) return stopListening();
    const isAnswer =
      event.type === 'updated' && event.action.type === 'success' && !event.action.manual;
    if (isAnswer && partialMatchKey(event.query.queryKey, queryKey)) write(event.query);
  });

  try {
    await call();
    const underWay = cache.findAll({ queryKey, fetchStatus: 'fetching' });
    await Promise.allSettled(underWay.map(({ promise }) => promise));
    stopListening();
  } catch {
    stopListening();
    await queryClient.invalidateQueries({ predicate: ({ queryHash }) => changed.has(queryHash) });
  }
}
