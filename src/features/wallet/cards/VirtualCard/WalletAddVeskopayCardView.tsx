import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { FormPage } from '#/ui/Form/FormPage';
import { Body, Heading, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface WalletAddVeskopayCardViewProps {
  /** Absent until the wallet is known that the card belongs to. */
  createVeskopayCardMutation?: () => void;
}

/** What a virtual card is good for. */
export function WalletAddVeskopayCardView({
  createVeskopayCardMutation,
}: WalletAddVeskopayCardViewProps) {
  const t = useTranslate();
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('wallet.mycard.virtualCard.complete'),
        disabled: !createVeskopayCardMutation,
        onPress: createVeskopayCardMutation,
      }}
    >
      <View style={styles.section}>
        <Title>{t('wallet.virtualCard.title')}</Title>
        <Body>{t('wallet.virtualCard.description')}</Body>
      </View>
      <View style={styles.sample}>
        <Heading>{t('wallet.virtualCard.title')}</Heading>
        <Body color="BW-jet">{t('wallet.virtualCard.randomCardNumber')}</Body>
        <View style={styles.line}>
          <Body color="BW-jet">{t('wallet.virtualCard.randomDate')}</Body>
          <Body color="BW-jet">{t('wallet.virtualCard.randomCVC')}</Body>
        </View>
      </View>
      <View style={styles.section}>
        <Heading>{t('wallet.virtualCard.advantagesTitle')}</Heading>
        <Advantage text={t('wallet.virtualCard.advantages1')} />
        <Advantage text={t('wallet.virtualCard.advantages2')} />
      </View>
    </FormPage>
  );
}

const Advantage = ({ text }: { text: string }) => (
  <View style={styles.advantage}>
    <View style={styles.bullet} />
    <Body style={styles.text}>{text}</Body>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  sample: {
    gap: 12,
    padding: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors['BW-disable'],
    backgroundColor: colors['BW-pearl'],
  },
  line: { flexDirection: 'row', gap: 24 },
  advantage: { flexDirection: 'row', gap: 8 },
  bullet: {
    width: 6,
    height: 6,
    marginTop: 7,
    borderRadius: 3,
    backgroundColor: colors['BW-stone'],
  },
  text: { flex: 1 },
});
