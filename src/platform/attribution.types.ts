export interface AttributionSettings {
  /** Without it the service is not started. */
  appToken: string;
  /** Everything the service does goes to the device's log. */
  isVerbose: boolean;
  /** Called with the link that led to the installation, once the service knows it. */
  onDeferredLink: (link?: string) => void;
}

export interface AttributionEvent {
  /** Which event it is: the service has issued a token for each. */
  token: string;
  /** In their order; a key may come more than once. */
  parameters: [key: string, value: string][];
  revenue?: { amount: number; currency: string };
}
