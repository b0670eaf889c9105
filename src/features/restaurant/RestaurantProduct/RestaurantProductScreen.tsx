import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { insiderLastVisitedProduct, insiderVisitProductDetailPage } from '#/analytics/insider';
import { metaEventViewedContent } from '#/analytics/meta';
import { useAddress } from '#/features/address/useAddress';
import { useProfile } from '#/features/auth/data/profile';
import { getToKnowBasket } from '#/features/basket/data/basket';
import { useRemoveLine } from '#/features/basket/data/basketLine';
import { isDone } from '#/features/basket/data/basketResult';
import { changeOnce, keepBasket, lineGoneCheck } from '#/features/basket/data/changes';
import { cartAddMoreItemDoneEvent } from '#/features/basket/events';
import { errorMessageToast, showBasketInfo } from '#/features/basket/showBasketInfo';
import { useAddUpdateToBasket } from '#/features/basket/useAddUpdateToBasket';
import { type Merchant, MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { withQuery } from '#/services/endpoints/apiPath';
import { env } from '#/services/env';
import { useAuthContext } from '#/services/session/auth.context';
import { removeItemFromArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { useGoBack } from '#/ui/Header/useGoBack';
import { useStatusBar } from '#/ui/Header/useStatusBar';
import { useVeil } from '#/ui/Loading/veil';
import { usePageChannel } from '#/ui/Screen/usePageChannel';
import { useScreen } from '#/ui/Screen/useScreen';

import type { ItemOption } from '../data/product';
import { useLeavePage } from '../useLeavePage';
import { onShareText } from '../onShareText';
import { decreaseItemQuantityEvent, increaseItemQuantityEvent } from '../productEvents';
import { itemShareEvent, viewItemEvent } from '../productPageEvents';
import { asSoldIn } from '../rules/choicePrices';
import { RestaurantDetailProvider } from './RestaurantDetailProvider';
import { RestaurantProductView } from './RestaurantProductView';
import { useOpenedProduct } from './useOpenedProduct';

const MAX_COUNT = 10;
/** To read that there is no such product. */
const TIME_TO_READ = 1000;

/** Another product, or another line of the basket, begins anew: a link may open it while one is being changed. */
export function RestaurantProductScreen() {
  const { params } = useScreen<'RestaurantProduct'>();
  const { slug, basketItemId, storeId, salesChannelId } = params;
  // Here and not in the page that begins anew: the way back leads past all of them.
  usePageChannel(useChannelOf(salesChannelId));
  return <ProductPage key={[slug, basketItemId, storeId, salesChannelId].join()} />;
}

function ProductPage() {
  const { navigation, params } = useScreen<'RestaurantProduct'>();
  const { slug = '', brandId, isFromTheCartScreen, search } = params;
  const itemId = params.basketItemId?.toString() || undefined;
  const isFocused = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const profile = useProfile();
  const channelIds = useSalesChannelId();
  const salesChannelId =
    params.salesChannelId || channelIds.salesChannelId || channelIds.deliverySalesChannelId;
  const goBack = useGoBack();
  const { addUpdateToBasket } = useAddUpdateToBasket();
  const removeLine = useRemoveLine();
  useStatusBar(true);

  const opened = useOpenedProduct({
    productId: slug,
    salesChannelId,
    storeId: params.storeId,
    brandId,
    itemId,
  });
  const { product, line, trouble } = opened ?? {};
  const storeId = params.storeId || product?.storeInfo?.id;
  useVeil(!opened);

  // Else the first press would have to wait for it.
  useEffect(() => void getToKnowBasket(salesChannelId), [salesChannelId]);

  const [changedQuantity, setQuantity] = useState<number>();
  const firstQuantity = line?.cartItem?.quantity || 1;
  const quantity = changedQuantity ?? firstQuantity;

  const reported = product && asSoldIn(salesChannelId, product);
  const reportView = useEffectEvent(() => {
    insiderVisitProductDetailPage(reported);
    insiderLastVisitedProduct(reported);
    viewItemEvent(merchant, reported, isLoggedIn, profile?.uid, search);
    metaEventViewedContent(reported?.price, reported?.productId);
  });
  useEffect(() => {
    if (product) reportView();
  }, [product]);

  const leave = useEffectEvent(useLeavePage());
  useEffect(() => {
    if (!trouble || !isFocused) return;
    showBasketInfo({ basketResponseResult: trouble });
    leave();
  }, [trouble, isFocused]);

  const isNotFound = opened !== undefined && !product;
  useEffect(() => {
    if (!isNotFound || !isFocused) return;
    const timer = setTimeout(leave, TIME_TO_READ);
    return () => clearTimeout(timer);
  }, [isNotFound, isFocused]);

  if (!opened || trouble) return null;

  const leavePage = () => {
    if (navigation.isFocused()) goBack();
  };

  const takeOut = async (itemId: string, isGone: () => boolean) => {
    if (isGone()) return leavePage();
    const answer = await removeLine({
      channel: salesChannelId,
      itemId,
      versionNumber: 1,
      ...location,
    });
    const { responseResult: basketResponseResult } = answer;
    if (!isDone(basketResponseResult)) return showBasketInfo({ basketResponseResult });
    keepBasket(salesChannelId, answer);
    removeItemFromArray(StorageKeyEnum.DSRecommenderItems, product?.productId);
    leavePage();
  };

  const pressMinus = () => {
    const { productId = '', name = '' } = product ?? {};
    decreaseItemQuantityEvent(merchant, isLoggedIn, 'item detail page', productId, name);
    if (quantity > 1) setQuantity((latest = firstQuantity) => Math.max(latest - 1, 1));
    else if (itemId) {
      const isGone = lineGoneCheck(salesChannelId, itemId);
      void changeOnce({ itemId }, () => takeOut(itemId, isGone)).catch(errorMessageToast);
    } else goBack();
  };

  const pressPlus = () => {
    const { productId = '', name = '' } = product ?? {};
    // The services know the page by this name, too.
    increaseItemQuantityEvent(merchant, isLoggedIn, 'item detaıl page', productId, name);
    // The basket's page knows no such limit: a line that has more keeps it.
    setQuantity((latest = firstQuantity) => Math.max(latest, Math.min(latest + 1, MAX_COUNT)));
  };

  const save = async (itemOptions: ItemOption[] | null | undefined) => {
    if (!product) return;
    const answer = await addUpdateToBasket({
      itemId,
      salesChannelId,
      storeId: storeId ?? '',
      productId: slug,
      quantity,
      productData: product,
      itemOptions,
    });
    if (!answer || !isDone(answer.responseResult) || !isFromTheCartScreen) return;
    cartAddMoreItemDoneEvent(answer.cart?.items?.[0], merchant, quantity, search);
  };

  const share = () => {
    const place = params.storeId ? { storeId: params.storeId } : { brandId };
    const link = withQuery(`${env.APP_PREFIX_URL}product-detail`, {
      salesChannelId,
      ...place,
      slug,
    });
    void onShareText(link, () => itemShareEvent(merchant, isLoggedIn, reported));
  };

  return (
    <RestaurantDetailProvider product={product} salesChannelId={salesChannelId} basketItem={line}>
      <RestaurantProductView
        salesChannelId={salesChannelId}
        storeId={storeId}
        count={quantity}
        productNotFound={isNotFound}
        onPressCloseButton={goBack}
        onPressShareButton={share}
        onPressMinus={pressMinus}
        onPressUp={pressPlus}
        onPressAddBasket={save}
      />
    </RestaurantDetailProvider>
  );
}

/** Whoever opens a product of a channel works in that channel. Without one, the current channel's prices count. */
function useChannelOf(salesChannelId?: string): Merchant | undefined {
  const { pickupSalesChannelId } = useSalesChannelId();
  if (!salesChannelId) return undefined;
  return salesChannelId === pickupSalesChannelId ? MerchantEnum.Pickup : MerchantEnum.Delivery;
}
