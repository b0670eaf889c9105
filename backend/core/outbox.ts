export interface SentMessage {
  /** A telephone number ("+905551112233") or an e-mail address. */
  to: string;
  text: string;
}

/** The SMS and e-mails that would leave a real back end. Tests and developers read them here. */
export class Outbox {
  private readonly messages: SentMessage[] = [];

  send(to: string, text: string): void {
    this.messages.push({ to, text });
  }

  latest(to: string): string | undefined {
    return this.messages.findLast((message) => message.to === to)?.text;
  }
}
