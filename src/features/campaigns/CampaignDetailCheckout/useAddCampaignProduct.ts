/*
 * Returns a handler that fetches a product's details and then either opens the product, if it has
 * choices to make, or adds one piece to the basket. The campaign is selected only after the basket
 * has accepted the product. A second hook works out which sales channel the basket belongs to, as
 * that may differ from the user's current one.
 */
import { isDone } from '#/features/basket/data/basketResult';
import { selectCampaign } from '#/features/basket/data/selectedOffer';
import { errorMessageToast } from '#/features/basket/showBasketInfo';
import { useAddUpdateToBasket } from '#/features/basket/useAddUpdateToBasket';
import type { Store } from '#/features/discovery/data/store';
import { fetchProduct } from '#/features/restaurant/data/productQuery';
import { translate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import type { Campaign, CampaignProduct } from '../data/campaign';

interface AddCampaignProduct {
  campaign?: Campaign;
  /**
   * Needed only for products that name no store of their own; the first restaurant then stands in.
   */
  restaurants?: Store[];
  openProduct: (product: CampaignProduct) => void;
}

/** Puts one of the campaign's products into the basket. One with options is opened, to choose them. */
export function useAddCampaignProduct({ campaign, restaurants, openProduct }: AddCampaignProduct) {
  const { addUpdateToBasket } = useAddUpdateToBasket();
  const { salesChannelId } = useSalesChannelId();
  const salesChannelIdOfBasket = useSalesChannelIdOfBasket(campaign);

  const add = async (product: CampaignProduct) => {
    // The product's own store comes first, then the first restaurant in the list.
    const storeId = product.storeId ?? restaurants?.[0]?.id ?? '';
    const request = { productId: product.productId, salesChannelId, storeId };
    // The properties are evaluated in order, so isSeen is read once the fetch has finished.
    // Swapping the two would record the state from before the wait.
    const { productData, isSeen } = await behindVeil(async (isStillHere) => ({
      productData: await fetchProduct(request),
      isSeen: isStillHere(),
    }));
    // Ends quietly, ahead of the check for a missing product, so no toast or page comes up when
    // isSeen is false.
    if (!campaign || !isSeen) return;
    if (!productData) return errorMessageToast();
    // An empty list of choice groups counts as none, so such a product goes straight into the
    // basket.
    if (productData.choiceGroups?.length) return openProduct(product);

    const basket = await addUpdateToBasket({
      salesChannelId: salesChannelIdOfBasket,
      productId: product.productId ?? '',
      productData,
      storeId,
      quantity: 1,
      itemOptions: [],
    });
    // Anything but a completed update stops here, leaving the selected campaign as it was and
    // showing no success message.
    if (!isDone(basket?.responseResult)) return;
    selectCampaign(campaign);
    Toast.show({ text: translate('basket.Success.title') });
  };

  // The catch sits inside the guarded function, so a failed fetch or update ends in a toast
  // instead of an unhandled rejection.
  const [addOnce] = useOneAtATime((product: CampaignProduct) =>
    add(product).catch(errorMessageToast),
  );
  return addOnce;
}

/** The current channel's basket, where the campaign counts there. */
function useSalesChannelIdOfBasket({ deliveryInfo, pickupInfo }: Campaign = {}): string {
  const merchant = useGetMerchant();
  const { deliverySalesChannelId, pickupSalesChannelId } = useSalesChannelId();
  // Keeps the current merchant's channel if the campaign has info for it, else takes the other.
  // With only deliveryInfo, a pickup customer gets the delivery channel; with only pickupInfo, a
  // delivery customer gets the pickup channel.
  const isForPickup = merchant === MerchantEnum.Pickup ? pickupInfo : !deliveryInfo;
  return isForPickup ? pickupSalesChannelId : deliverySalesChannelId;
}
