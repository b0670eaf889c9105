import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

/** How loyalty money is earned. */
export function Advantages() {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      <CustomText typography="Headline2" weight="bold" color="BW-jet">
        {t('wallet.veskomoney.advantages')}
      </CustomText>
      <CustomText typography="Subtitle1" color="BW-stone">
        {t('wallet.veskomoney.advantages.description')}
      </CustomText>
      <CampaignCard icon="confetti" text={t('wallet.advantages.veskopara')} />
      <CampaignCard icon="confetti" text={t('wallet.advantages.friend')} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: colors['BW-white'] },
});
