import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { insiderLastVisitedBrand, insiderVisitListingPage } from '#/analytics/insider';
import { CampaignAndCouponsFromPageEnums } from '#/features/campaigns/data/campaign';
import { useSelectCouponCode } from '#/features/basket/data/selectedOffer';
import { promotionClickForCampaign } from '#/features/campaigns/events';
import { useRepeatOrder } from '#/features/orders/useRepeatOrder';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { useGoBack } from '#/ui/Header/useGoBack';
import { useVeil } from '#/ui/Loading/veil';
import { useSomeChannel } from '#/ui/Screen/usePageChannel';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import {
  commentsClickEvent,
  goToCartButtonClickedEvent,
  itemListingPageSearchEvent,
  restaurantInfoEvent,
  viewItemListEvent,
} from '../restaurantEvents';
import type { RestaurantRoutes } from '../routes';
import { campaignTabUtils, filterProductsByIdsForCampaignTab } from '../rules/campaignTab';
import { getFilteredList } from '../rules/getFilteredList';
import { HeaderOthersBottomSheet } from './HeaderOthersBottomSheet';
import { showRestaurantInfo } from './RestaurantDetailInfo';
import { RestaurantDetailView } from './RestaurantDetailView';
import { useClosedStoreSheet, useMissingPlacePopup, useStoreTrouble } from './usePageTroubles';
import { useRestaurantBasket } from './useRestaurantBasket';
import { useRestaurantRequests } from './useRestaurantRequests';

/** Another restaurant begins anew: the route may be opened again with other parameters. */
export function RestaurantDetailScreen() {
  const { params } = useScreen<'RestaurantDetail'>();
  return <Restaurant key={`${params.storeId} ${params.brandId}`} />;
}

const REPORTED_FROM = 3;

function Restaurant() {
  const { navigation, params } = useScreen<'RestaurantDetail'>();
  const { tabId, slug, isFromTheCartScreen } = params;
  useSomeChannel();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn = false } = useAuthContext();
  const goBack = useGoBack();
  const couponCode = useSelectCouponCode();
  const { channel, location, detail, catalog, campaigns, lastOrder } =
    useRestaurantRequests(params);
  const { repeatOrder } = useRepeatOrder();
  const { basket, basketSummary, isAwaited, openLines } = useRestaurantBasket(channel, location);
  const { qrSalesChannelId } = useSalesChannelId();
  const restaurant = detail.data ?? undefined;
  const { mappedCatalogData: menu } = catalog;
  const storeId = params.storeId ?? restaurant?.id;

  const [search, setSearch] = useState('');
  const covered = filterProductsByIdsForCampaignTab(menu ?? [], params.allCampaignProducts);
  const fullMenu =
    menu && covered.length > 0 ? [campaignTabUtils(covered, params.fromPage), ...menu] : menu;
  const shownMenu = getFilteredList(search, fullMenu, basket.data?.cart, storeId);

  // Once the page stands, it stays while anything is asked for again.
  const hasAnswers = useOnce(
    [detail, catalog.query, campaigns, lastOrder].every((query) =>
      query.isEnabled ? query.isFetchedAfterMount : true,
    ),
  );
  useVeil(!hasAnswers || detail.isFetching || catalog.query.isFetching || isAwaited);

  useStoreTrouble(detail);
  useClosedStoreSheet(hasAnswers ? restaurant : undefined);
  useMissingPlacePopup(location !== undefined);

  const openProduct = (
    slug: string,
    more?: Partial<RestaurantRoutes['RestaurantProduct']> & { title?: string },
  ) => {
    // What went wrong the last time must not stand above the product.
    Toast.hide();
    navigation.navigate('RestaurantProduct', {
      slug,
      storeId,
      salesChannelId: channel,
      isFromTheCartScreen,
      search,
      ...more,
    });
  };

  // An answer that comes while another page is in front opens nothing, now or later.
  const openCampaignProduct = useEffectEvent(() => {
    const [onlyOne, ...others] = params.campaignProducts ?? [];
    if (onlyOne && others.length === 0 && menu?.length && navigation.isFocused()) {
      openProduct(onlyOne);
    }
  });
  const { data: catalogAnswer } = catalog.query;
  useEffect(() => openCampaignProduct(), [catalogAnswer, params.campaignProducts]);

  const reportList = useEffectEvent(() =>
    viewItemListEvent({
      merchant,
      isLoggedIn,
      restaurant,
      slug,
      menu: menu ?? [],
      campaigns: campaigns.data,
      couponCode,
    }),
  );
  const isListed = useOnce(restaurant !== undefined && menu !== undefined);
  useEffect(() => {
    if (isListed) reportList();
  }, [isListed]);

  const reportSearch = useEffectEvent(() => {
    if (search.length < REPORTED_FROM || !fullMenu) return;
    itemListingPageSearchEvent(merchant, restaurant, search);
    insiderLastVisitedBrand(fullMenu);
    insiderVisitListingPage('Product Listing Page');
  });
  useEffect(() => reportSearch(), [search]);

  const basketStoreId = basket.data?.cart?.items?.[0]?.storeId;
  const openBasket = () => {
    if (isLoggedIn) navigation.navigate('Basket', { storeId: basketStoreId });
    else navigation.navigate('Signup', { isBasket: true });
    goToCartButtonClickedEvent(merchant, isLoggedIn, basket.data);
  };

  if (!hasAnswers || !restaurant) return null;
  return (
    <RestaurantDetailView
      restaurantDetail={restaurant}
      tabsWithRestaurants={shownMenu}
      empty={
        catalog.query.isError && !catalog.query.data ? (
          // In the middle of the menu's place it would lie below the screen.
          <View>
            <FailedPage isSmall onRetry={catalog.query.refetch} />
          </View>
        ) : (
          <EmptyPage
            merchant={merchant}
            title={translate('restaurantDetail.searchNotFound')}
            icon={{ source: 'search2' }}
          />
        )
      }
      lastOrder={lastOrder.data ?? undefined}
      repeatOrder={(order) => void repeatOrder(order)}
      restaurantCampaigns={campaigns.data?.pages ?? []}
      customerCampaignHasNextPage={Boolean(campaigns.hasNextPage)}
      search={search}
      basket={basket.data}
      basketSummary={basketSummary}
      merchant={merchant}
      isLoggedIn={isLoggedIn}
      isFromTheCartScreen={isFromTheCartScreen}
      tabId={tabId}
      slug={slug}
      onSearch={setSearch}
      onNavigateProduct={({ id, productName }) => openProduct(id, { title: productName })}
      onPressBasket={openBasket}
      onPressBasketProduct={(item) =>
        openProduct(item.productId, {
          title: item.productName,
          basketItemId: item.itemId,
          storeId: basketStoreId,
        })
      }
      onPressBasketProductListButton={openLines}
      onPressOtherButton={() =>
        CustomBottomSheet.show({
          children: <HeaderOthersBottomSheet restaurantDetail={restaurant} />,
          snapPoints: [180],
        })
      }
      onPressInfoButton={() => {
        showRestaurantInfo(restaurant);
        restaurantInfoEvent({ merchant, isLoggedIn, restaurant }, { item: 'Tümü' });
      }}
      onClickComments={() => commentsClickEvent(merchant, restaurant)}
      onNavigateCampaign={(campaign) => {
        const index = Number(campaign.rowNumber);
        promotionClickForCampaign(campaign, false, index, merchant, qrSalesChannelId);
        navigation.navigate('CampaignDetailCheckout', {
          fromPage: CampaignAndCouponsFromPageEnums.RestaurantDetail,
          campaignId: campaign.id,
        });
      }}
      onNavigateAllCampaigns={() =>
        navigation.navigate('CampaignsAndCoupons', {
          fromPage: CampaignAndCouponsFromPageEnums.RestaurantDetail,
          brandId: restaurant.brandInfo?.brandId,
          storeId: restaurant.id,
        })
      }
      onPressCloseButton={goBack}
    />
  );
}

/** True from the first time on that something is. */
function useOnce(isTrue: boolean): boolean {
  const [wasTrue, setWasTrue] = useState(isTrue);
  if (isTrue && !wasTrue) setWasTrue(true);
  return wasTrue || isTrue;
}
