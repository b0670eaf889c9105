import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { BANNER_RATIO } from '#/ui/CampaignBanner/CampaignBanner';
import { Picture } from '#/ui/Picture/Picture';
import { Row } from '#/ui/Row/Row';
import { Body, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { Campaign } from '../data/campaign';
import { OfferBadges } from '../OfferBadges/OfferBadges';
import { badgesInList } from '../rules/offerBadges';

interface ListedCampaignProps {
  campaign: Campaign;
  index: number;
  /** Results of a search don't say that a campaign counts at the restaurant, too. */
  hasQrBadge?: boolean;
  onPress: (campaign: Campaign, index: number) => void;
}

/** A campaign with its picture, to look at more closely. */
export function ListedCampaign({
  campaign,
  index,
  hasQrBadge = true,
  onPress,
}: ListedCampaignProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  const { qrSalesChannelId } = useSalesChannelId();
  const { headerName, imageUri } = campaign.campaignInfo ?? {};

  return (
    <Touchable activeOpacity={0.9} onPress={() => onPress(campaign, index)} style={styles.card}>
      <Row gap={12}>
        <Label style={styles.name}>{headerName}</Label>
        <Body color={themeColor}>{translate('campaigns.detailButton')}</Body>
      </Row>
      <Picture uri={imageUri} fit="contain" style={styles.picture} />
      <OfferBadges
        badges={badgesInList(campaign, merchant, hasQrBadge ? qrSalesChannelId : undefined)}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    ...frame,
    backgroundColor: colors['BW-white'],
  },
  name: { flex: 1 },
  picture: { aspectRatio: BANNER_RATIO, borderRadius: 8 },
});
