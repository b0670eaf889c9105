import { StyleSheet, View } from 'react-native';

import { HtmlDocument } from '#/platform/HtmlPage';
import { useGetMerchant } from '#/services/channel/merchant';

import { Content } from '../Popup/Content';
import type { PopupOptions } from '../Popup/popupOptions';

export function SheetDialog({ options }: { options: PopupOptions }) {
  const merchant = useGetMerchant();
  return <Content merchant={merchant} {...options} />;
}

export const SheetDocument = ({ html }: { html: string }) => (
  <View style={styles.document}>
    <HtmlDocument html={html} />
  </View>
);

const styles = StyleSheet.create({
  document: { flex: 1, marginVertical: 30, marginHorizontal: 10 },
});
