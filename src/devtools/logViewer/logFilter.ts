import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';

export interface LogFilter {
  search: string;
  status?: number;
}

const SHORTEST_SEARCH = 3;

const isSearching = ({ search }: LogFilter) => search.length >= SHORTEST_SEARCH;

export const isWanted = ({ status, url }: DiagnosticLogEntry, filter: LogFilter): boolean =>
  (filter.status === undefined || status === filter.status) &&
  (!isSearching(filter) || url.toLowerCase().includes(filter.search.toLowerCase()));

/** The statuses to choose from. While somebody searches, these are the ones of what was found. */
export function offeredStatuses(log: DiagnosticLogEntry[], filter: LogFilter): number[] {
  const entries = isSearching(filter) ? log.filter((entry) => isWanted(entry, filter)) : log;
  return [...new Set(entries.map(({ status }) => status))];
}
