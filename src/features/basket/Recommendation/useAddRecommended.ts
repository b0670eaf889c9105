import { useAddress } from '#/features/address/useAddress';
import { fetchProduct } from '#/features/restaurant/data/productQuery';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { useAddLine } from '../data/basketLine';
import { isDone } from '../data/basketResult';
import { changeOnce, keepBasket } from '../data/changes';
import { handleRecommendation, type RecommendedProduct } from '../data/recommendation';
import { errorMessageToast, showBasketInfo } from '../showBasketInfo';

interface Options {
  storeId: string;
  onNavigateProduct: (product: RecommendedProduct) => void;
  basketRefetchWithEL: () => void;
}

/** Puts a suggested product into the basket, or opens its page when there is something to choose. */
export function useAddRecommended({ storeId, onNavigateProduct, basketRefetchWithEL }: Options) {
  const { salesChannelId } = useSalesChannelId();
  const { addressTitle: address } = useAddress();
  const addLine = useAddLine();

  const add = async (suggested: RecommendedProduct, isStillHere: () => boolean) => {
    Toast.hide();
    const { productId } = suggested;
    const product = await fetchProduct({ productId, storeId, salesChannelId });
    if (!product) return errorMessageToast();
    if (product.choiceGroups?.length) return isStillHere() && onNavigateProduct(suggested);

    const answer = await addLine({
      channel: salesChannelId,
      VersionNumber: 1,
      address,
      cartItem: { productId, productName: product.name, storeId, quantity: 1, itemOptions: [] },
    });
    handleRecommendation(suggested);
    if (keepBasket(salesChannelId, answer)) basketRefetchWithEL();
    const { responseResult: basketResponseResult } = answer;
    if (!isDone(basketResponseResult)) showBasketInfo({ basketResponseResult });
  };

  return (suggested: RecommendedProduct) =>
    void behindVeil((isStillHere) =>
      changeOnce(suggested, () => add(suggested, isStillHere)),
    ).catch(errorMessageToast);
}
