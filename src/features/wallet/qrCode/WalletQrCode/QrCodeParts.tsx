import { StyleSheet, View } from 'react-native';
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

interface QrCodeInfoProps {
  description: string;
  steps: InfoStep[];
}

/** How a code is used. */
export function QrCodeInfo({ description, steps }: QrCodeInfoProps) {
  const t = useTranslate();
  return (
    <View style={styles.info}>
      <Heading>{t('wallet.qrcode.generate.info.title')}</Heading>
      <Caption>{description}</Caption>
      <GroupInfo data={steps} />
    </View>
  );
}

const styles = StyleSheet.create({
  info: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: colors['BW-white'] },
});
