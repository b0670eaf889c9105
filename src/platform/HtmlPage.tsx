import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { openLink } from './appLinks';
import type { BankPageProps, HtmlDocumentProps } from './HtmlPage.types';
import { readableHtml } from './readableHtml';

/**
 * A text to read, such as a contract. It comes from outside, so its scripts never run, and it opens nothing by
 * itself: only a link that somebody presses does, in the browser, the telephone or the mail app.
 */
export function HtmlDocument({ html }: HtmlDocumentProps) {
  // Android doesn't say whether a page is left by a press or by itself.
  const lastTouch = useRef(0);

  const follow = (url: string) => {
    const isPressed = Date.now() - lastTouch.current < LONGEST_WAY_OF_A_PRESS;
    if (isPressed && /^(https?|tel|mailto):/i.test(url)) openLink(url);
  };

  return (
    <View style={styles.page} onTouchEnd={() => (lastTouch.current = Date.now())}>
      <WebView
        source={{ html: readableHtml(html) }}
        javaScriptEnabled={false}
        // The library opens whatever leads to another origin itself, unasked.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => {
          // The document itself, and the places in it.
          if (url.startsWith('about:blank')) return true;
          follow(url);
          return false;
        }}
        startInLoadingState
        nestedScrollEnabled
        overScrollMode="always"
        androidLayerType="hardware"
      />
    </View>
  );
}

/** In milliseconds: from the finger to the question whether the link may be opened. */
const LONGEST_WAY_OF_A_PRESS = 1000;

/** A page that a payment goes through. Its scripts run, and it tells the app when it is done. */
export const BankPage = ({ html, onMessage }: BankPageProps) => (
  <WebView
    source={{ html }}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    startInLoadingState
    androidLayerType="hardware"
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
