import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { CampaignAndCouponsFromPageEnums } from '#/features/campaigns/data/campaign';
import { useSelectCouponCode } from '#/features/basket/data/selectedOffer';
import { promotionClickForCampaign } from '#/features/campaigns/events';
import { useFavoriteRestaurant } from '#/features/discovery/data/favouriteRestaurant';
import { useRepeatOrder } from '#/features/orders/useRepeatOrder';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { isSettled } from '#/services/http/useFetchByQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useForAWhile } from '#/services/useForAWhile';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { useGoBack } from '#/ui/Header/useGoBack';
import { useVeil } from '#/ui/Loading/veil';
import { useSomeChannel } from '#/ui/Screen/usePageChannel';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import {
  categoryChangedEvent,
  commentsClickEvent,
  goToCartButtonClickedEvent,
  restaurantInfoEvent,
  searchIconClickEvent,
  selectItemEvent,
} from '../restaurantEvents';
import type { RestaurantRoutes } from '../routes';
import { campaignTabUtils, filterProductsByIdsForCampaignTab } from '../rules/campaignTab';
import { getFilteredList } from '../rules/getFilteredList';
import { HeaderOthersBottomSheet } from './HeaderOthersBottomSheet';
import { showRestaurantInfo } from './RestaurantDetailInfo';
import { RestaurantDetailView } from './RestaurantDetailView';
import { useClosedStoreSheet, useMissingPlacePopup, useStoreTrouble } from './usePageTroubles';
import { useMenuReports } from './useMenuReports';
import { useOnce } from './useOnce';
import { useRestaurantBasket } from './useRestaurantBasket';
import { useRestaurantRequests } from './useRestaurantRequests';

/** Another restaurant begins anew: the route may be opened again with other parameters. */
export function RestaurantDetailScreen() {
  const { params } = useScreen<'RestaurantDetail'>();
  return <Restaurant key={`${params.storeId} ${params.brandId}`} />;
}

/** How long a restaurant that is there waits for what stands above its menu, in milliseconds. */
const PATIENCE = 4000;

function Restaurant() {
  const { navigation, params } = useScreen<'RestaurantDetail'>();
  const { tabId, slug, isFromTheCartScreen } = params;
  useSomeChannel();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn = false } = useAuthContext();
  const goBack = useGoBack();
  const couponCode = useSelectCouponCode();
  const { salesChannelId, location, detail, catalog, campaigns, lastOrder } =
    useRestaurantRequests(params);
  const { repeatOrder } = useRepeatOrder();
  const { toggleFavorite } = useFavoriteRestaurant();
  const { basket, basketSummary, isAwaited, openLines } = useRestaurantBasket(
    salesChannelId,
    location,
  );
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
  const hasMenu = [detail, catalog.query].every(isSettled);
  const isMoreToCome = ![campaigns, lastOrder].every(isSettled);
  const isMoreAwaited = useForAWhile(hasMenu && isMoreToCome, PATIENCE);
  const hasAnswers = useOnce(hasMenu && !isMoreAwaited);
  // After a failure the app asks again by itself, beneath what people can do meanwhile: nothing, without a restaurant.
  const isAskedAgain = [detail, catalog.query].some(
    ({ isFetching, isError }) => isFetching && !(isError && restaurant),
  );
  useVeil(!hasAnswers || isAskedAgain || isAwaited);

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
      salesChannelId,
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

  const scene = { merchant, isLoggedIn, restaurant };
  useMenuReports({ ...scene, slug, menu, fullMenu, campaigns: campaigns.data, couponCode, search });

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
      tabId={tabId}
      onSearch={setSearch}
      onStartSearch={() => searchIconClickEvent(merchant)}
      onChangeTab={(tab, tabIndex) =>
        categoryChangedEvent({ ...scene, tab, tabIndex, routeName: currentRouteName() })
      }
      onNavigateProduct={(product, tab, tabIndex) => {
        selectItemEvent({ ...scene, product, tab, tabIndex, isFromTheCartScreen, slug });
        openProduct(product.id, { title: product.productName });
      }}
      onPressHeart={() => {
        const { id, isFavorite, orderOperationInfos } = restaurant;
        if (isLoggedIn) toggleFavorite(id, isFavorite, orderOperationInfos?.[0]?.salesChannelId);
        else navigation.navigate('Signup', { isDefaultHeader: false });
      }}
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
        restaurantInfoEvent(scene, { item: 'Tümü' });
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
