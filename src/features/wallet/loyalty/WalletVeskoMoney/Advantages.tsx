/*
 * Shows a heading, a description and two cards on earning loyalty money, one text about veskopara
 * and one about friends. Everything is fixed and translated: it takes no props, asks for no data
 * and reacts to no press.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

/** How loyalty money is earned. */
export function Advantages() {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      <Heading>{t('wallet.veskomoney.advantages')}</Heading>
      <Body>{t('wallet.veskomoney.advantages.description')}</Body>
      <CampaignCard icon="confetti" text={t('wallet.advantages.veskopara')} />
      <CampaignCard icon="confetti" text={t('wallet.advantages.friend')} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: colors['BW-white'] },
});
