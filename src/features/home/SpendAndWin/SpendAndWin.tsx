import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useSpendAndWin } from '#/features/campaigns/data/gamification';
import { useTranslate } from '#/i18n/translate';
import { Card } from '#/ui/Card/Card';
import { CarouselHeader } from '#/ui/Carousel/CarouselHeader';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { useRefreshTurn } from '../data/refreshTurn';
import { spendingProgress } from '../rules/spendingProgress';
import type { WidgetProps } from '../Widget/widgetProps';
import { ProgressBar } from './ProgressBar';

/** How much is still to be spent for a gift. */
export function SpendAndWin({ merchant, salesChannelId, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const query = useSpendAndWin({ salesChannelId });
  useRefreshTurn(turn, query);

  const campaign = query.data;
  const campaignId = campaign?.campaignId;
  if (!campaignId || !campaign.showWidget) return null;
  const { title, subTitle, gift, footerText, campaignCompleted = false } = campaign;

  const open = () =>
    navigation.navigate('CampaignDetailCheckout', {
      campaignId,
      fromPage: merchant,
      title: title || translate('campaign.detailHeaderName'),
    });

  return (
    <Card>
      <CarouselHeader
        title={title}
        allText={translate('common.detail')}
        allColor="brand-red"
        onAllPress={open}
      />
      <View style={styles.body}>
        <Body>{subTitle}</Body>
        <Row gap={6}>
          <View style={styles.bar}>
            <ProgressBar isPercent progress={spendingProgress(campaign)} />
          </View>
          <Gift text={gift} isWon={campaignCompleted} />
        </Row>
        <CustomText
          typography={campaignCompleted ? 'Caption1' : 'Subtitle1'}
          weight={campaignCompleted ? 'bold' : 'regular'}
          color="green-seafoam-type"
          numberOfLines={2}
        >
          {footerText}
        </CustomText>
      </View>
    </Card>
  );
}

const Gift = ({ text, isWon }: { text?: string; isWon: boolean }) => (
  <View style={[styles.gift, isWon && styles.won]}>
    <CustomText
      weight={isWon ? 'bold' : 'medium'}
      color={isWon ? 'BW-white' : 'green-seafoam-type'}
    >
      {text}
    </CustomText>
    {isWon && (
      <View style={styles.badge}>
        <Icon source="ion_gift_filled" color="BW-white" size={14} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16 },
  bar: { flex: 1 },
  gift: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors['green-seafoam'],
    backgroundColor: colors['green-seafoam-light'],
  },
  won: { borderStyle: 'solid', backgroundColor: colors['green-5star'] },
  badge: {
    position: 'absolute',
    top: -12,
    right: -8,
    padding: 2,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors['BW-white'],
    backgroundColor: colors['green-5star'],
  },
});
