/** The client's code for a request that ran out of time. */
export const ErrorCodes = { ECONNABORTED: 'ECONNABORTED' } as const;
