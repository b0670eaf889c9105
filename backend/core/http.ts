/** A request as the back end sees it, whether it came over a port or straight from a test. */
export interface BackendRequest {
  method: string;
  /** The path without its leading slash, and whatever stands behind the "?". */
  path: string;
  query?: string;
  headers: Readonly<Record<string, string | undefined>>;
  /** The body as it was sent: JSON text, or nothing. */
  body?: string;
  /** Where the caller reached this back end, for example "http://localhost:4100". */
  origin: string;
}

export interface BackendResponse {
  status: number;
  headers: Record<string, string>;
  body: string;
}

export interface Pagination {
  pageNo: number;
  pageSize: number;
  totalPageCount: number;
}

/** What every answer looks like: the payload, the page it stands on, or a code that names the failure. */
export interface Answer {
  data?: unknown;
  pagination?: Pagination;
  message?: unknown;
  isSuccess?: boolean;
  error?: { code?: string; message?: string };
  errorMessage?: string;
}
