/*
 * Narrows a log by status and path, and gathers the distinct statuses to offer. Both go by the
 * same rule for when a search counts, which is from three letters on.
 */
import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';

export interface LogFilter {
  search: string;
  status?: number;
}

const SHORTEST_SEARCH = 3;

const isSearching = ({ search }: LogFilter) => search.length >= SHORTEST_SEARCH;

export function filterLog(log: DiagnosticLogEntry[], filter: LogFilter): DiagnosticLogEntry[] {
  const searched = isSearching(filter) ? filter.search.toLowerCase() : '';
  return log.filter(
    ({ status, url }) =>
      (filter.status === undefined || status === filter.status) &&
      url.toLowerCase().includes(searched),
  );
}

/** The statuses to choose from. While somebody searches, these are the ones of what was found. */
export function offeredStatuses(log: DiagnosticLogEntry[], filter: LogFilter): number[] {
  // Without a search, a chosen status does not shrink the offer, so another can be picked
  // directly.
  const entries = isSearching(filter) ? filterLog(log, filter) : log;
  return [...new Set(entries.map(({ status }) => status))];
}
