/** The fetch statuses of the query cache. */
export const QueryFetchStatusEnum = {
  fetching: 'fetching',
  paused: 'paused',
  idle: 'idle',
} as const;
