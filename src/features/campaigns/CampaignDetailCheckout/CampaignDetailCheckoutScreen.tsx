import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { insiderCustomAttributeLastCampaignVisit } from '#/analytics/insider';
import { selectCampaign } from '#/features/basket/data/selectedOffer';
import { useFavoriteRestaurant } from '#/features/discovery/data/favouriteRestaurant';
import { SlugEnum, type Store } from '#/features/discovery/data/store';
import { restaurantSelectedEvent } from '#/features/discovery/events';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useShortVeil, useVeil } from '#/ui/Loading/veil';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { useScreen } from '#/ui/Screen/useScreen';

import {
  CampaignAndCouponsFromPageEnums,
  CampaignsAndCouponPageName,
  type CampaignProduct,
} from '../data/campaign';
import {
  campaignDetailMapPressEvent,
  campaignDetailPageViewEvent,
  checkoutPromotionDetailViewEvent,
  insiderCampaignDetailView,
} from '../events';
import { CampaignDetailCheckoutView } from './CampaignDetailCheckoutView';
import { useAddCampaignProduct } from './useAddCampaignProduct';
import { useCampaign } from './useCampaign';
import { useCampaignQr } from './useCampaignQr';
import { useMainButton } from './useMainButton';
import { useStampCard } from './useStampCard';

const PAGE = 'Campaign Detail Page';

/** One campaign, and the ways to use it. */
export function CampaignDetailCheckoutScreen() {
  const { navigation, params } = useScreen<'CampaignDetailCheckout'>();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId } = useSalesChannelId();
  const { toggleFavorite } = useFavoriteRestaurant();
  const { campaign, restaurants, ...rest } = useCampaign();
  const [isRestaurantMissing, setRestaurantMissing] = useState(false);
  const {
    stampCard,
    collectGift,
    isFetching: isStampCardFetching,
  } = useStampCard(params.campaignId);
  const isWaiting = rest.isWaiting || isStampCardFetching;

  const openRestaurant = (storeId: string | undefined, one?: string[], all = one) => {
    if (campaign) selectCampaign(campaign);
    navigation.navigate('RestaurantDetail', {
      storeId,
      campaignProducts: one,
      allCampaignProducts: all,
      fromPage: CampaignsAndCouponPageName.campaign,
      salesChannelId,
    });
  };
  const mainButton = useMainButton({
    campaign,
    restaurants,
    around: rest.around,
    openRestaurant,
    askForRestaurant: () => setRestaurantMissing(true),
  });

  // The title that the page was opened with, until the campaign's own is there.
  useHeader({ title: campaign?.campaignInfo?.headerName ?? params.title });
  useVeil(mainButton.isAwaited || (rest.query.isFetching && !campaign));
  useShortVeil(isWaiting);
  useReports({ campaign, isWaiting, restaurantCount: restaurants?.length });

  const onPressRestaurant = (store: Store, index?: number) => {
    setRestaurantMissing(false);
    const page = stampCard ? 'Game detail Page' : PAGE;
    restaurantSelectedEvent(merchant, store, isLoggedIn, index, undefined, page);
    const ofBrand = campaign?.brandProducts?.find(
      ({ brandId }) => brandId === store.brandInfo?.brandId,
    );
    openRestaurant(store.id, ofBrand?.productIds);
  };
  const openProduct = ({ storeId, productId = '' }: CampaignProduct) =>
    openRestaurant(storeId, [productId], campaign?.brandProducts?.[0]?.productIds);

  const onPressSeeMap = () => {
    campaignDetailMapPressEvent(merchant, PAGE, campaign);
    navigation.navigate('DiscoveryRestaurants', {
      title: translate('home.discovery-restaurants.title'),
      slug: SlugEnum.discoveryRestaurant,
      brandIds: campaign?.brandProducts?.flatMap(({ brandId }) => brandId ?? []),
      onSelectRestaurant: onPressRestaurant,
    });
  };

  return (
    <CampaignDetailCheckoutView
      {...rest}
      campaign={campaign}
      restaurants={restaurants}
      isRestaurantMissing={isRestaurantMissing}
      mainButton={mainButton}
      stampCard={stampCard}
      handlePressCollectGift={collectGift}
      qr={useCampaignQr()}
      onPressRestaurant={onPressRestaurant}
      onPressFavorite={({ id, isFavorite }) => toggleFavorite(id, isFavorite)}
      onPressSeeMap={onPressSeeMap}
      onPressProduct={openProduct}
      onPlusProduct={useAddCampaignProduct({ campaign, restaurants, openProduct })}
    />
  );
}

interface Reports extends Pick<ReturnType<typeof useCampaign>, 'campaign' | 'isWaiting'> {
  restaurantCount?: number;
}

function useReports({ campaign, isWaiting, restaurantCount }: Reports) {
  const { fromPage, campaignId } = useScreen<'CampaignDetailCheckout'>().params;
  const merchant = useGetMerchant();
  const channelIds = useSalesChannelId();
  const name = campaign?.campaignInfo?.headerName;

  useReportInFront(isWaiting ? undefined : String(campaignId), () => {
    if (fromPage === CampaignAndCouponsFromPageEnums.Checkout) {
      checkoutPromotionDetailViewEvent({ type: 'Campaign', name, id: campaign?.id }, merchant);
    } else campaignDetailPageViewEvent(merchant, PAGE, channelIds, campaign, restaurantCount);
  });

  const isSeen = useIsFocused() && campaign !== undefined;
  useEffect(() => {
    if (!isSeen) return;
    insiderCampaignDetailView(name);
    insiderCustomAttributeLastCampaignVisit(name);
  }, [isSeen, name]);
}
