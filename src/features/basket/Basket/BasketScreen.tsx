import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import {
  insiderCartCleared,
  insiderLastAbondonedBrand,
  insiderVisitCartPage,
} from '#/analytics/insider';
import { metaTrackEventView } from '#/analytics/meta';
import { isOrderUnderWay } from '#/features/checkout/data/orderLock';
import { mayStillBePlaced } from '#/features/checkout/data/sentOrders';
import { useTranslate } from '#/i18n/translate';
import { appSettings } from '#/services/appSettings/useGetAppSettings';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { Header } from '#/ui/Header/Header';
import type { HeaderAction } from '#/ui/Header/headerParams';
import { useGoBack } from '#/ui/Header/useGoBack';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useSomeChannel } from '#/ui/Screen/usePageChannel';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { Cart, CartItem } from '../data/cart';
import type { RecommendedProduct } from '../data/recommendation';
import { selectBestOffer } from '../data/selectedOffer';
import { readQuantity } from '../data/wantedQuantity';
import {
  beginCheckoutEvent,
  cartAddMoreItemClickEvent,
  insiderCustomViewCartEvent,
  insiderDeleteBasket,
  insiderPlusProduct,
  removeAllFromCartEvent,
  removeItemFromCartEvent,
} from '../events';
import { basketAmounts } from '../rules/basketAmounts';
import { errorMessageToast } from '../showBasketInfo';
import { useBasket } from '../useBasket';
import type { LineAction } from './BasketDetail';
import { BasketEmpty } from './BasketEmpty';
import { BasketView } from './BasketView';
import { HeaderToggle } from './HeaderToggle';
import { basketStyles as styles } from './styles';

/** Pages that have chosen an offer for the basket above them. */
const OFFER_PAGES = ['CampaignDetailCheckout', 'CouponDetail'];

export function BasketScreen() {
  useSomeChannel();
  const translate = useTranslate();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const isInFront = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const settings = useAnswer(appSettings);
  const basket = useBasket();
  const { cart, channel: salesChannelId = '', store, storeId } = basket;
  const { isFetchedAfterMount, isError, isSuccess } = basket.query;
  const lines = cart?.cart?.items ?? [];

  useOnOpen(() => metaTrackEventView('view_cart'));
  const reportVisit = useEffectEvent((seen: Cart) => {
    insiderVisitCartPage(seen);
    insiderCustomViewCartEvent(merchant, seen);
    basket.reportVisit(seen);
  });
  useEffect(() => {
    if (isInFront && cart && isFetchedAfterMount) reportVisit(cart);
  }, [isInFront, cart, isFetchedAfterMount]);

  /**
   * The header's icon gives up what was chosen for this basket. By the phone's back key people go for more. An order that is
   * under way, or may still be without a connection, keeps it: its price is that of the last look at the basket.
   */
  const leave = () => {
    const pages = navigation.getState()?.routes ?? [];
    const isBeingOrdered = isOrderUnderWay() || mayStillBePlaced(salesChannelId);
    const isStillNeeded = isBeingOrdered || pages.some(({ name }) => OFFER_PAGES.includes(name));
    if (!isStillNeeded) basket.dropOffers();
    goBack();
    insiderLastAbondonedBrand(cart?.cart?.totalAmount);
  };

  const askToEmpty = () =>
    Popup.ask({
      title: translate('basket.deleteAllDialog.title'),
      description: translate('basket.deleteAllDialog.description'),
      buttonGrid: 'horizontal',
      primaryButtonText: translate('basket.deleteAllDialog.confirm'),
      onPressPrimaryButton: () => {
        void behindVeil(basket.deleteAll).catch(errorMessageToast);
        removeAllFromCartEvent(merchant, isLoggedIn, cart);
        insiderCartCleared();
        insiderDeleteBasket();
      },
      secondaryButtonText: translate('basket.deleteAllDialog.close'),
    });

  const emptyAction: HeaderAction = {
    source: 'bin',
    accessibilityLabel: translate('blindLook.deleteAllForBasket'),
    onPress: askToEmpty,
  };

  const openProduct = (product: CartItem | RecommendedProduct) =>
    navigation.navigate('RestaurantProduct', {
      slug: product.productId,
      storeId,
      salesChannelId,
      ...('itemId' in product && { basketItemId: product.itemId }),
    });

  const doWithLine: Record<LineAction, (line: CartItem) => void> = {
    // Its page asks how many there are.
    open: (line) => basket.onceTold(() => openProduct(line)),
    plus: (line) => {
      basket.onPlusProduct(line);
      insiderPlusProduct(line);
    },
    minus: (line) => {
      if (readQuantity(salesChannelId, line) > 1) return basket.onMinusProduct(line);
      insiderCartCleared();
      basket.deleteProduct(line);
    },
    delete: (line) => {
      removeItemFromCartEvent(merchant, line, cart?.cart);
      basket.deleteProduct(line);
      insiderCartCleared();
    },
  };

  const openMenu = () => {
    const { responseResult, totalAmount, discountedAmount } = cart ?? {};
    cartAddMoreItemClickEvent(
      merchant,
      store,
      responseResult,
      totalAmount,
      discountedAmount,
      isLoggedIn,
    );
    navigation.navigate('RestaurantDetail', { storeId, isFromTheCartScreen: true });
  };

  const checkOut = (ordered: Cart | undefined) => {
    if (!basketAmounts(ordered, merchant).canContinue) return;
    beginCheckoutEvent(merchant, isLoggedIn, ordered);
    if (!isLoggedIn) {
      return navigation.navigate('Signup', { isBasket: true, isDefaultHeader: false });
    }
    selectBestOffer(ordered?.cart?.bestOffers?.[0]?.campaignCode);
    navigation.navigate('Checkout', { slug: storeId });
  };

  return (
    <View style={styles.page}>
      <Header
        title={translate('basket.title')}
        backIconSource="clear"
        onPressGoBack={leave}
        actions={lines.length > 0 ? [emptyAction] : undefined}
        bottomMiddle={
          basket.headerToggleInfo.shouldShowHeaderToggle && (
            <HeaderToggle
              headerToggleInfo={basket.headerToggleInfo}
              switchCart={basket.switchCart}
            />
          )
        }
      />
      {cart && lines.length > 0 && (
        <BasketView
          merchant={merchant}
          cart={cart}
          salesChannelId={salesChannelId}
          suggestions={
            settings?.generalSettings?.suggestRecommendationInCart ? basket.suggestions : []
          }
          onLine={(action, line) => doWithLine[action](line)}
          onPressSuggestion={(product) => basket.onceTold(() => openProduct(product))}
          onPressRestaurant={() => navigation.navigate('RestaurantDetail', { storeId })}
          onAddMore={openMenu}
          onContinue={() => basket.onceTold(checkOut)}
          refetch={basket.refetch}
        />
      )}
      {lines.length === 0 && isSuccess && isFetchedAfterMount && <BasketEmpty />}
      {lines.length === 0 && isError && <FailedPage onRetry={basket.refetch} />}
    </View>
  );
}
