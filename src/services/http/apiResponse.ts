/** Where a page stands in its list. */
export interface Pagination {
  pageNo: number;
  pageSize: number;
  totalPageCount: number;
}

/** The body of every answer. On a failure `message` names it; its text stands under "BE." and that name. */
export interface ApiResponse<T = unknown> {
  data: T;
  pagination?: Pagination;
  message?: string;
  /** Some calls refuse in an answer of the usual kind, with a reason that people can read. */
  isSuccess?: boolean;
  errorMessage?: string;
}
