import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { colors } from '#/ui/theme/colors';

import { groupInfoListSmartBox } from './infoLists';
import { QrCodeInfo, QrImage } from './QrCodeParts';

/** The code that opens the smart box with an order in it. */
export function SmartBoxCode({ orderId }: { orderId?: string }) {
  const t = useTranslate();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {!!orderId && (
        <View style={styles.code}>
          <QrImage value={orderId} />
        </View>
      )}
      <QrCodeInfo
        description={t('wallet.qrcode.generate.info.smartBox.description')}
        steps={groupInfoListSmartBox}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  content: { gap: 16, padding: 16 },
  code: {
    alignItems: 'center',
    padding: 24,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
  },
});
