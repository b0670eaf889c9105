import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body, Heading } from '#/ui/Text/Text';

import { CARD_MARGIN, CardFace } from './CardFace';

/** A saved bank card. Nothing on it could pay. */
export function WalletCardDetailsScreen() {
  const t = useTranslate();
  const { params } = useScreen<'WalletCardDetails'>();
  return (
    <View style={styles.page}>
      <CardFace>
        <Heading>{params.cardName}</Heading>
        <Body color="BW-jet">{params.cardNumber}</Body>
        <View style={styles.line}>
          <Body color="BW-jet">{`${t('card.skt')}: **/**`}</Body>
          <Body color="BW-jet">{`${t('card.cvv')}: ***`}</Body>
        </View>
      </CardFace>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: CARD_MARGIN },
  line: { flexDirection: 'row', gap: 24 },
});
