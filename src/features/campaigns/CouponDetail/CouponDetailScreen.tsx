import { useAddress } from '#/features/address/useAddress';
import {
  isSelectedCode,
  removeSelectedOffer,
  selectCoupon,
  useSelectCouponCode,
} from '#/features/basket/data/selectedOffer';
import { useGetRestaurantsByBrandIdQuery } from '#/features/discovery/data/restaurantLists';
import { SlugEnum } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';
import { currentMerchant, MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useShortVeil, useVeil } from '#/ui/Loading/veil';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { usePageChannel } from '#/ui/Screen/usePageChannel';
import { useScreen } from '#/ui/Screen/useScreen';

import { couponApplyEvent, couponDetailPageViewEvent } from '../couponEvents';
import { CampaignAndCouponsFromPageEnums, CampaignsAndCouponPageName } from '../data/campaign';
import { type Coupon, useGetAllCouponQuery } from '../data/coupon';
import {
  applyPromotionButtonClickEvent,
  checkoutPromotionDetailViewEvent,
  promotionButtonClickEvent,
} from '../events';
import { channelOfCoupon } from '../rules/channelOfOffer';
import { useOpeningChannel } from '../useOpeningChannel';
import { useTakeAwayPlace } from '../useTakeAwayPlace';
import { CouponDetailView } from './CouponDetailView';

const PAGE = 'Coupon Detail Page';

/** One coupon, and the way to where it can be used; from the checkout, back there with it. */
export function CouponDetailScreen() {
  const { navigation, params } = useScreen<'CouponDetail'>();
  const { couponId, couponCode, fromPage } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const channelIds = useSalesChannelId();
  const lookAroundAddress = useTakeAwayPlace();
  const isCheckout = fromPage === CampaignAndCouponsFromPageEnums.Checkout;
  const opened = useOpeningChannel();
  // A coupon's button chooses a channel for those who have none. Whoever comes back has none again.
  usePageChannel(opened === MerchantEnum.Split ? opened : undefined);

  const query = useGetAllCouponQuery(
    { ...location, ids: [couponId], filterType: 5, salesChannel: channelIds.salesChannelId },
    couponId !== undefined && isLoggedIn === true,
  );
  const coupon = query.data?.find((one) => one.couponCode === couponCode) ?? query.data?.[0];
  const ownChannel = coupon && channelOfCoupon(coupon, channelIds);
  const salesChannelId =
    channelIds.salesChannelId ?? ownChannel?.salesChannelId ?? channelIds.deliverySalesChannelId;
  const restaurants = useGetRestaurantsByBrandIdQuery(
    { ...location, salesChannelId, brandIds: coupon?.brandIds ?? [] },
    coupon?.brandIds !== undefined,
  );
  const isSelected = isSelectedCode(useSelectCouponCode(), coupon?.couponCode);

  useHeader({ title: coupon?.title ?? params.title });
  const isWaiting = query.isFetching || restaurants.isFetching;
  useVeil(query.isFetching && !coupon);
  useShortVeil(isWaiting);

  useReportInFront(isWaiting ? undefined : String(couponId), () => {
    const promotion = { type: 'Coupon', name: coupon?.title, id: coupon?.id } as const;
    if (isCheckout) checkoutPromotionDetailViewEvent(promotion, merchant);
    else couponDetailPageViewEvent(merchant, PAGE, channelIds, coupon);
  });

  const reportPress = (used: Coupon) => {
    const promotion = { type: 'Coupon', name: used.title, id: used.id } as const;
    const button = translate('couponDetail.submit');
    if (isCheckout) applyPromotionButtonClickEvent(promotion, merchant, PAGE);
    else promotionButtonClickEvent(merchant, PAGE, button, channelIds, { coupon: used });
    couponApplyEvent(used, merchant, isLoggedIn);
  };

  const handleNavigate = (used: Coupon) => {
    reportPress(used);
    if (isCheckout && isSelected) removeSelectedOffer();
    else selectCoupon(used);
    if (channelIds.salesChannelId === undefined && ownChannel) {
      if (ownChannel.merchant === MerchantEnum.Pickup) lookAroundAddress();
      currentMerchant.write(ownChannel.merchant);
    }
    // The list lies between this page and the checkout.
    if (isCheckout) navigation.pop(2);
    else openRestaurants(used);
  };

  const openRestaurants = (used: Coupon) => {
    const { brandIds = [], productIds } = used;
    const fromCoupon = CampaignsAndCouponPageName.coupon;
    const [first, second] = restaurants.data?.pages ?? [];
    if (first && !second) {
      return navigation.navigate('RestaurantDetail', {
        salesChannelId,
        storeId: first.id,
        allCampaignProducts: productIds,
        campaignProducts: productIds,
        fromPage: fromCoupon,
      });
    }
    navigation.navigate('Restaurants', {
      slug: SlugEnum.allRestaurants,
      title: translate('coupon.campaignRestaurants'),
      brandIds,
      fromPage: fromCoupon,
      couponItem: used,
    });
  };

  return (
    <CouponDetailView
      query={query}
      coupon={coupon}
      buttonText={translate(
        isCheckout && isSelected ? 'couponDetail.remove' : 'couponDetail.submit',
      )}
      handleNavigate={handleNavigate}
    />
  );
}
