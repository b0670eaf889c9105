export interface HtmlDocumentProps {
  html: string;
}

export interface BankPageProps {
  html: string;
  /** Called with each text that this page posts to the app. */
  onMessage: (message: string) => void;
}
