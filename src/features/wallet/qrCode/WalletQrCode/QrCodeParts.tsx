import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { useTranslate } from '#/i18n/translate';
import { Caption, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { GroupInfo } from './GroupInfo';
import type { InfoStep } from './infoLists';

export const QrImage = ({ value }: { value: string }) => (
  <View role="img" aria-label={value} testID="qr-image">
    <QRCode value={value} size={180} />
  </View>
);

interface CodeAndUseProps extends PropsWithChildren {
  description: string;
  steps: InfoStep[];
}

/** A code with all that belongs to it, and beneath it how it is used. */
export function CodeAndUse({ description, steps, children }: CodeAndUseProps) {
  const t = useTranslate();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.code}>{children}</View>
      <View style={styles.info}>
        <Heading>{t('wallet.qrcode.generate.info.title')}</Heading>
        <Caption>{description}</Caption>
        <GroupInfo data={steps} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  content: { gap: 16, padding: 16 },
  code: {
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
  },
  info: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: colors['BW-white'] },
});
