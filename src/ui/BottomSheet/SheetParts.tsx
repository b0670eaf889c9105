import { StyleSheet, View } from 'react-native';

import { HtmlDocument } from '#/platform/HtmlPage';
import { useGetMerchant } from '#/services/channel/merchant';

import { Content } from '../Popup/Content';
import type { PopupOptions } from '../Popup/popupOptions';

export function SheetDialog({ options }: { options: PopupOptions }) {
  const merchant = useGetMerchant();
  return <Content merchant={merchant} {...options} />;
}

interface SheetDocumentProps {
  html: string;
  /** What the footer covers. */
  footerHeight: number;
}

export const SheetDocument = ({ html, footerHeight }: SheetDocumentProps) => (
  <View style={[styles.document, { marginBottom: footerHeight }]}>
    <HtmlDocument html={html} />
  </View>
);

const styles = StyleSheet.create({
  document: { flex: 1, marginTop: 6, marginHorizontal: 16 },
});
