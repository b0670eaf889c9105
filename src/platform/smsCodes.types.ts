/** Receives the whole text of a message that was meant for this app. */
export type SmsListener = (message: string) => void;
