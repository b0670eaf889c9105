import { ScrollView, StyleSheet, View } from 'react-native';

import { MainButton } from '#/ui/BottomBar/BottomBar';
import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Emblem } from '#/ui/Icon/Emblem';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Heading, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { WalletRoutes } from '../../routes';

type WalletIntraResultViewProps = WalletRoutes['WalletIntraResult'] & {
  isSuccess: boolean;
  handleConfirm: () => void;
};

export function WalletIntraResultView({
  isSuccess,
  type,
  amount,
  message,
  phoneNumber,
  handleConfirm,
}: WalletIntraResultViewProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Emblem source={isSuccess ? 'check_circle' : 'close_square'} />
        <Title textAlign="center">{t(`wallet.intra.finalize.${type}`)}</Title>
        <Heading textAlign="center">{formatAndAddCurrency(amount)}</Heading>
        <Body textAlign="center">
          {t(`wallet.intra.finalize.description.${type}`, { phoneNumber })}
        </Body>
        {!isSuccess && !!message && (
          <Row gap={8} style={styles.reason}>
            <Icon source="info_circle" color="red-chilipepper" />
            <Body color="red-chilipepper" style={styles.text}>
              {message}
            </Body>
          </Row>
        )}
      </ScrollView>
      <MainButton
        color="primary"
        text={t(isSuccess ? 'wallet.intra.finalize.goToWallet' : 'wallet.intra.finalize.tryAgain')}
        onPress={handleConfirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  reason: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors['red-firetruck'],
  },
  text: { flex: 1 },
});
