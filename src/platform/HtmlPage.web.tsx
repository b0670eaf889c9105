import { type Ref, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BankPageProps, HtmlDocumentProps } from './HtmlPage.types';
import { inHead, readableHtml } from './readableHtml';

export const HtmlDocument = ({ html }: HtmlDocumentProps) => (
  <Frame html={readableHtml(html)} sandbox="" />
);

export function BankPage({ html, onMessage }: BankPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    // Any window may post to this one: only the page in the frame is believed.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });

  // Before the page is drawn: it may speak at once.
  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <Frame ref={frame} html={inHead(html, PHONE_BRIDGE)} sandbox="allow-scripts allow-forms" />
  );
}

/** Pages speak to the app as they do on phones. */
const PHONE_BRIDGE = `<script>
  window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(String(message), '*') };
</script>`;

interface FrameProps {
  ref?: Ref<HTMLIFrameElement>;
  html: string;
  sandbox: string;
}

const Frame = ({ ref, html, sandbox }: FrameProps) => (
  <View style={styles.page}>
    <iframe ref={ref} srcDoc={html} sandbox={sandbox} style={frameStyle} />
  </View>
);

const frameStyle = { border: 0, width: '100%', height: '100%' };

const styles = StyleSheet.create({ page: { flex: 1 } });
