import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { formatDateWithDayAndMonth } from '#/services/format/date';
import { BANNER_RATIO } from '#/ui/CampaignBanner/CampaignBanner';
import { Card } from '#/ui/Card/Card';
import { Picture } from '#/ui/Picture/Picture';
import { Body, CustomText, Heading, Label } from '#/ui/Text/Text';

import type { Campaign, CampaignPeriod } from '../data/campaign';
import { FoldLink } from '../FoldLink/FoldLink';
import { OfferBadges } from '../OfferBadges/OfferBadges';
import { badgesOnPage } from '../rules/offerBadges';
import { LotteryCampaignBadge } from './LotteryCampaignBadge';

/** What the campaign is, and until when. */
export function CampaignBannerCard({ campaign }: { campaign: Campaign }) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { qrSalesChannelId } = useSalesChannelId();
  const { campaignInfo, campaignSchedule } = campaign;
  const period = campaignSchedule?.[0];
  return (
    <Card style={styles.card}>
      <Picture uri={campaignInfo?.detailImageUri} fit="contain" style={styles.picture} />
      <OfferBadges badges={badgesOnPage(campaign, merchant, qrSalesChannelId)}>
        <LotteryCampaignBadge campaign={campaign} />
      </OfferBadges>
      <Heading accessibilityRole="header">
        {campaignInfo?.detailHeaderName || translate('campaign.detail')}
      </Heading>
      {campaignInfo?.campaignInfo && <Description text={campaignInfo.campaignInfo} />}
      {period && <Period {...period} />}
    </Card>
  );
}

/** A text that is higher than this can be folded. */
const FOLDED_HEIGHT = 72;

function Description({ text }: { text: string }) {
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const isLong = height > FOLDED_HEIGHT;
  return (
    <View style={styles.description}>
      {/* Only the whole text tells how high it would be. */}
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.measured}
      >
        <CustomText typography="Subtitle1">{text}</CustomText>
      </View>
      <Body numberOfLines={isLong && !isOpen ? 4 : undefined}>{text}</Body>
      {isLong && <FoldLink isOpen={isOpen} onPress={() => setOpen(!isOpen)} />}
    </View>
  );
}

function Period({ startDate, endDate }: CampaignPeriod) {
  const translate = useTranslate();
  const days = [startDate, endDate].filter((day) => day !== undefined);
  return (
    <View>
      <Label>{translate('campaign.expireDate')}</Label>
      <Body>{days.map(formatDateWithDayAndMonth).join(' - ')}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: 16 },
  picture: { aspectRatio: BANNER_RATIO },
  description: { gap: 8 },
  measured: { position: 'absolute', right: 0, left: 0, opacity: 0, pointerEvents: 'none' },
});
