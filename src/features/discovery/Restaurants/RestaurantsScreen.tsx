import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { insiderVisitListingPage } from '#/analytics/insider';
import { useAddress } from '#/features/address/useAddress';
import { CampaignsAndCouponPageName } from '#/features/campaigns/data/campaign';
import { hasText, useTranslate } from '#/i18n/translate';
import { currentMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import type { EmptyPageProps } from '#/ui/EmptyPage/EmptyPage';
import { useHeader } from '#/ui/Header/useHeader';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { useScreen } from '#/ui/Screen/useScreen';

import {
  useGetRestaurantsByBrandIdQuery,
  useGetRestaurantWithPagination,
} from '../data/restaurantLists';
import { idsOf, SlugEnum, type Store } from '../data/store';
import { categoryListingPageViewEvent, insiderBrandSelected } from '../events';
import { RestaurantList } from '../RestaurantList/RestaurantList';
import { getMerchantByOrderOperationType } from '../rules/restaurantTexts';
import { useListChannel } from '../useListChannel';

/** The restaurants of a category; with brands, those at which a campaign or a coupon counts. */
export function RestaurantsScreen() {
  const { params } = useScreen<'Restaurants'>();
  return params.brandIds ? <OfferRestaurants /> : <CategoryRestaurants />;
}

function CategoryRestaurants() {
  const { navigation, params } = useScreen<'Restaurants'>();
  const { slug = '' } = params;
  const translate = useTranslate();
  const merchant = useListChannel(params.merchant);
  const isFocused = useIsFocused();
  const { location } = useAddress();
  const { salesChannelId, deliverySalesChannelId } = useSalesChannelId(merchant);
  const isFreeDelivery = slug === SlugEnum.serviceFeeRestaurant;
  // A link may name a list that the app has no title for.
  const title = `restaurant.${slug}.title`;
  useHeader({ title: translate(hasText(title) ? title : 'filter.restaurant') });

  const query = useGetRestaurantWithPagination({
    slug,
    params: {
      ...location,
      salesChannelId: isFreeDelivery ? deliverySalesChannelId : salesChannelId,
    },
    enabled: location !== undefined,
  });
  const restaurants = query.data?.pages ?? [];

  const shown = idsOf(restaurants);
  useReportInFront(shown || undefined, () => {
    categoryListingPageViewEvent('Restaurants', merchant, slug, restaurants.length);
    insiderBrandSelected(restaurants[0]?.brandInfo?.brandName, merchant);
    insiderVisitListingPage('Restaurant Listing Page');
  });

  // The list stays mounted beneath the menu and the basket, where nobody may be taken away.
  const isEmpty = query.isSuccess && query.isFetchedAfterMount && !query.isFetching && !shown;
  useEffect(() => {
    if (isEmpty && isFocused) navigation.reset({ index: 0, routes: [{ name: 'Split' }] });
  }, [isEmpty, isFocused, navigation]);

  return (
    <RestaurantList
      query={query}
      merchant={merchant}
      onPress={({ id }, _index, cardMerchant) => {
        currentMerchant.write(cardMerchant);
        navigation.navigate('RestaurantDetail', {
          storeId: id,
          salesChannelId,
          campaignProducts: [],
          allCampaignProducts: [],
        });
      }}
    />
  );
}

function OfferRestaurants() {
  const { navigation, params } = useScreen<'Restaurants'>();
  const { brandIds, fromPage, couponItem, campaignProducts } = params;
  const translate = useTranslate();
  const merchant = useListChannel(params.merchant);
  const isFocused = useIsFocused();
  const { location } = useAddress();
  const { salesChannelId, deliverySalesChannelId } = useSalesChannelId(merchant);
  const isCoupon = fromPage === CampaignsAndCouponPageName.coupon;
  // It may have come in the place of a category's list, whose title would stay.
  useHeader({ title: params.title });

  const query = useGetRestaurantsByBrandIdQuery(
    { ...location, salesChannelId: salesChannelId ?? deliverySalesChannelId, brandIds },
    true,
  );

  const open = ({ id, brandInfo, orderOperationType }: Store) => {
    const ofBrand = campaignProducts?.find(({ brandId }) => brandId === brandInfo?.brandId);
    const productIds = (isCoupon ? couponItem?.productIds : ofBrand?.productIds) ?? [];
    currentMerchant.write(getMerchantByOrderOperationType(orderOperationType, merchant));
    navigation.push('RestaurantDetail', {
      storeId: id,
      fromPage,
      salesChannelId,
      campaignProducts: productIds,
      allCampaignProducts: productIds,
    });
  };

  const [first, second] = query.data?.pages ?? [];
  const only = second ? undefined : first;
  const opened = useRef<string>(undefined);
  const openOnly = useEffectEvent(() => {
    // A heart changes the list beneath the menu: that must not open it again.
    if (!only || !fromPage || opened.current === only.id) return;
    opened.current = only.id;
    open(only);
  });
  useEffect(() => {
    if (isFocused) openOnly();
  }, [isFocused, only?.id]);

  const empty: EmptyPageProps | undefined = fromPage && {
    icon: { source: isCoupon ? 'empty_coupon' : 'empty_campaign', size: 48 },
    title: translate('campaigns.sorryText'),
    titleIcon: { source: 'sad_emoji', size: 20 },
    description: translate(
      isCoupon ? 'restaurant.noRestaurantForCoupon' : 'restaurant.noRestaurant',
    ),
  };
  return <RestaurantList query={query} merchant={merchant} empty={empty} onPress={open} />;
}
