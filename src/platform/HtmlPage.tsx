import { WebView } from 'react-native-webview';

import type { BankPageProps, HtmlDocumentProps } from './HtmlPage.types';
import { readableHtml } from './readableHtml';

/** A text to read, such as a contract. It comes from outside, so its scripts never run. */
export const HtmlDocument = ({ html }: HtmlDocumentProps) => (
  <WebView
    source={{ html: readableHtml(html) }}
    javaScriptEnabled={false}
    startInLoadingState
    nestedScrollEnabled
    overScrollMode="always"
    androidLayerType="hardware"
  />
);

/** A page that a payment goes through. Its scripts run, and it tells the app when it is done. */
export const BankPage = ({ html, onMessage }: BankPageProps) => (
  <WebView
    source={{ html }}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    startInLoadingState
    androidLayerType="hardware"
  />
);
