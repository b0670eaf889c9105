import { StyleSheet, View } from 'react-native';

import type { Campaign } from '#/features/campaigns/data/campaign';
import { isStoreSpecific } from '#/features/campaigns/rules/offerBadges';
import { type TextKey, useTranslate } from '#/i18n/translate';
import { Animation } from '#/platform/Animation';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { animations } from '#/ui/Animation/animations';
import { Badge } from '#/ui/Badge/Badge';
import type { BadgeVariant } from '#/ui/Badge/styles';
import { colors } from '#/ui/theme/colors';

interface CampaignBadgesProps {
  campaign: Campaign;
  merchant: Merchant;
  qrSalesChannelId: string;
}

/** For whom a campaign is, and, before a channel is chosen, where it counts. */
export function CampaignBadges({ campaign, merchant, qrSalesChannelId }: CampaignBadgesProps) {
  const translate = useTranslate();
  const { deliveryInfo, pickupInfo, salesChannelIds, isUserSpecialCampaign } = campaign;
  const isSplit = merchant === MerchantEnum.Split;

  const badge = (text: TextKey, variant: BadgeVariant) => (
    <Badge
      label={translate(text)}
      variant={variant}
      style={[styles.badge, isSplit && styles.framed]}
    />
  );
  return (
    <View style={styles.row}>
      {isUserSpecialCampaign && badge('campaign.userSpeacialBadge', 'success')}
      {isSplit && deliveryInfo && badge('header.name.delivery', 'primary')}
      {isSplit && pickupInfo && (
        <Animation source={animations.pick_up_badge} style={styles.pickup} />
      )}
      {isSplit && salesChannelIds?.includes(qrSalesChannelId) && badge('campaign.qr', 'secondary')}
      {isStoreSpecific(campaign, merchant) &&
        badge('restaurantDetail.specialCampaignsText', 'success')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    // Presses go to the banner.
    pointerEvents: 'none',
  },
  badge: { borderRadius: 12, paddingVertical: 2 },
  framed: { borderWidth: 1, borderColor: colors['BW-white'] },
  pickup: { width: 50, height: 20 },
});
