export interface AlertQuestion {
  title: string;
  message: string;
  /** The button that changes nothing. */
  no: string;
  yes: string;
}
