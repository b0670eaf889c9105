/** Somebody whom Apple, Google or Facebook has recognised. */
export interface ProviderIdentity {
  id: string;
  /** Proves it to the back end. */
  token?: string;
}
