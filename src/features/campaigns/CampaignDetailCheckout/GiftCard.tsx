/*
 * Frames the stamp card's reward view with a card and a translated heading, and passes the collect
 * handler through unchanged. It has no condition of its own, so the caller must render it only
 * when there is a stamp card.
 */
import { StyleSheet } from 'react-native';

import { RewardCard } from '#/features/campaigns/StampCard/RewardCard';
import { useTranslate } from '#/i18n/translate';
import { Card } from '#/ui/Card/Card';
import { Heading } from '#/ui/Text/Text';

import type { YummyGift } from '../data/gamification';

interface GiftCardProps {
  stampCard: YummyGift;
  /**
   * Takes the id of the campaign, not the gift itself.
   */
  onPressCollect: (campaignId: string) => void;
}

/** How far the user has come on the campaign's stamp card. */
export function GiftCard({ stampCard, onPressCollect }: GiftCardProps) {
  const translate = useTranslate();
  return (
    <Card style={styles.card}>
      <Heading accessibilityRole="header">{translate('campaign.giftTable')}</Heading>
      <RewardCard yummyGift={stampCard} onPressCollect={onPressCollect} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: 16 },
});
