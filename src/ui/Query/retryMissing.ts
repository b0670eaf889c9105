interface Query {
  data: unknown;
  isError: boolean;
  refetch: () => unknown;
}

/** Asks again for all that a page can't do without and could not read. Nothing comes back while nothing is missing. */
export function retryMissing(queries: Query[]): (() => Promise<unknown>) | undefined {
  const missing = queries.filter(({ data, isError }) => !data && isError);
  if (missing.length === 0) return undefined;
  return () => Promise.all(missing.map(({ refetch }) => refetch()));
}
