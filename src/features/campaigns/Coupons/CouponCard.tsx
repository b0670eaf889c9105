import { StyleSheet, View } from 'react-native';

import {
  isSelectedCode,
  removeSelectedOffer,
  selectCoupon,
  useSelectCouponCode,
} from '#/features/basket/data/selectedOffer';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { parseDateSlash } from '#/services/format/date';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { useScreen } from '#/ui/Screen/useScreen';
import { Caption, CustomText, Label } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import { ChoosePill } from '../ChoosePill/ChoosePill';
import { useChoiceStyle } from '../ChoosePill/useChoiceStyle';
import { CampaignAndCouponsFromPageEnums } from '../data/campaign';
import type { Coupon } from '../data/coupon';
import {
  couponApplyEvent,
  couponChangedEvent,
  couponRemoveEvent,
  insiderCouponDetail,
  promotionClickForCoupon,
} from '../couponEvents';
import { checkoutPromotionItemClickEvent, removePromotionEvent } from '../events';
import { OfferBadges } from '../OfferBadges/OfferBadges';
import { badgesOfCoupon } from '../rules/offerBadges';
import { DiscountLine } from '../Ticket/DiscountLine';
import { Ticket } from '../Ticket/Ticket';

interface CouponCardProps {
  item: Coupon;
  index: number;
  /** What it was found by. */
  searchCouponText?: string;
}

const CHECKOUT_PAGE = 'Checkout Coupons Page';

/** A coupon as a ticket, with how long and where it can still be used. In the checkout it is used right here. */
export function CouponCard({ item, index, searchCouponText }: CouponCardProps) {
  const { navigation, params } = useScreen<'CampaignsAndCoupons'>();
  const { fromPage } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const channelIds = useSalesChannelId();
  const isCheckout = fromPage === CampaignAndCouponsFromPageEnums.Checkout;
  const isSelected = isSelectedCode(useSelectCouponCode(), item.couponCode);
  const frame = useChoiceStyle(isSelected);

  const open = () => {
    if (isCheckout) {
      const promotion = { type: 'Coupon', name: item.title, id: item.id } as const;
      checkoutPromotionItemClickEvent(promotion, merchant, CHECKOUT_PAGE);
    } else promotionClickForCoupon(item, index, merchant, channelIds, searchCouponText);
    insiderCouponDetail(item, merchant);
    const { id: couponId, couponCode } = item;
    if (couponId !== undefined) {
      navigation.navigate('CouponDetail', { fromPage, couponId, couponCode });
    }
  };

  /** The checkout waits beneath the list. */
  const choose = () => {
    if (isSelected) {
      removeSelectedOffer();
      removePromotionEvent('Coupon', merchant, CHECKOUT_PAGE);
      couponRemoveEvent(item, merchant, isLoggedIn);
    } else {
      selectCoupon(item);
      couponChangedEvent(item, merchant);
      couponApplyEvent(item, merchant, isLoggedIn);
    }
    navigation.goBack();
  };

  return (
    <View style={styles.coupon}>
      <Touchable activeOpacity={0.9} onPress={open}>
        <Ticket ground="BW-white" style={frame} stub={<Stub coupon={item} />}>
          <Row gap={8}>
            <Label numberOfLines={2} style={styles.text}>
              {item.title}
            </Label>
            <Icon source="alt_arrow_right" color="BW-jet" />
          </Row>
          <Caption color="BW-smoke" numberOfLines={2}>
            {item.description}
          </Caption>
          {isCheckout ? <View style={styles.roomForPill} /> : <DiscountLine coupon={item} />}
        </Ticket>
      </Touchable>
      {/* Beside what can be pressed, not in it: screen readers would not reach it there. */}
      {isCheckout ? (
        <View style={styles.pill}>
          <ChoosePill
            isSelected={isSelected}
            text={translate(isSelected ? 'coupons.remove' : 'coupons.apply')}
            onPress={choose}
          />
        </View>
      ) : (
        <OfferBadges badges={badgesOfCoupon(item, merchant, channelIds)} />
      )}
    </View>
  );
}

function Stub({ coupon }: { coupon: Coupon }) {
  const translate = useTranslate();
  const { usageCount = 0, couponUsageType, expireDate } = coupon;
  const date = parseDateSlash(expireDate);
  return (
    <>
      {usageCount > 1 && couponUsageType === 'Unique' && (
        <Fact
          title={translate('wallet.coupon.count')}
          value={`${usageCount} ${translate('wallet.coupon.countText')}`}
        />
      )}
      {date && <Fact title={translate('wallet.detail.expire')} value={date} />}
    </>
  );
}

const Fact = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.fact}>
    <CustomText typography="Caption2" color="BW-stone" textAlign="center">
      {title}
    </CustomText>
    <CustomText typography="Caption2" weight="bold" color="BW-jet" textAlign="center">
      {value}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  coupon: { gap: 8 },
  text: { flex: 1 },
  roomForPill: { height: 34 },
  pill: { position: 'absolute', right: 12, bottom: 10 },
  fact: { gap: 2 },
});
