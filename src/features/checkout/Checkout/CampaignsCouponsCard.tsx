import { StyleSheet, View } from 'react-native';

import type { BestOffer } from '#/features/basket/data/cart';
import { removeSelectedOffer } from '#/features/basket/data/selectedOffer';
import { campaignRemoveEvent, removePromotionEvent } from '#/features/campaigns/events';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import { Section } from './Section';

interface CampaignsCouponsCardProps {
  /** The one that is applied. */
  offer?: BestOffer;
  handleNavigate: (isCoupon?: boolean) => void;
}

/** The campaign or coupon that counts for the order, and the way to another one. */
export function CampaignsCouponsCard({ offer, handleNavigate }: CampaignsCouponsCardProps) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  const open = () => handleNavigate(offer?.isCouponCampaign);
  return (
    <Section
      title={t('checkout.delivery.campaignsAndCoupons')}
      action={
        <Label color={themeColor} onPress={open}>
          {t('common.all')}
        </Label>
      }
    >
      <View style={styles.card}>
        <Touchable onPress={open} style={styles.offer}>
          <View style={styles.texts}>
            <Body color="BW-jet" numberOfLines={1}>
              {offer ? offer.campaignDescription : t('campaignsAndCoupons.choice').trim()}
            </Body>
            {offer && <Discount offer={offer} />}
          </View>
          <Icon source="alt_arrow_right" color="BW-jet" />
        </Touchable>
        {offer && <Applied offer={offer} />}
      </View>
    </Section>
  );
}

function Discount({ offer }: { offer: BestOffer }) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  const { discountAmount, discountPercent } = offer;
  if (!discountAmount && !discountPercent) return null;
  return (
    <Label color={themeColor}>
      {discountAmount ? `${discountAmount} TL ` : `${discountPercent} % `}
      {t('discount')}
    </Label>
  );
}

function Applied({ offer }: { offer: BestOffer }) {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();

  const remove = () => {
    removePromotionEvent(offer.couponCodes ? 'Coupon' : 'Campaign', merchant, 'Checkout Page');
    removeSelectedOffer();
    campaignRemoveEvent(merchant, isLoggedIn, 'kampanyalar', offer.campaignCode);
  };

  return (
    <Row gap={8} style={styles.applied}>
      <Icon source="check_circle" color="green-seafoam-type" />
      <Caption color="green-seafoam-type" style={styles.texts}>
        {t(
          offer.isCouponCampaign ? 'campaign.coupon.implemented' : 'campaign.campaign.implemented',
        )}
      </Caption>
      <Label color="brand-red" onPress={remove}>
        {t('campaigns.remove')}
      </Label>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: frame,
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  applied: {
    marginHorizontal: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderTopColor: colors['BW-disable'],
  },
});
