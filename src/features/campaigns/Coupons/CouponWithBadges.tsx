import { StyleSheet, View } from 'react-native';

import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import type { Coupon } from '../data/coupon';
import { OfferBadges } from '../OfferBadges/OfferBadges';
import { badgesOfCoupon } from '../rules/offerBadges';
import { CouponCard } from './CouponCard';

interface CouponWithBadgesProps {
  coupon: Coupon;
  index: number;
  hasBadges?: boolean;
  searchText?: string;
}

/** A coupon in a list, with how long and where it can still be used. */
export function CouponWithBadges({
  coupon,
  index,
  hasBadges = true,
  searchText,
}: CouponWithBadgesProps) {
  const merchant = useGetMerchant();
  const channelIds = useSalesChannelId();
  return (
    <View style={styles.coupon}>
      <CouponCard item={coupon} index={index} searchCouponText={searchText} />
      {hasBadges && <OfferBadges badges={badgesOfCoupon(coupon, merchant, channelIds)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  coupon: { gap: 8 },
});
