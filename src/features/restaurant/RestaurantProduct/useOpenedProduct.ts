import { useState } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { readLine } from '#/features/basket/data/basket';
import { type BasketItemAnswer, useBasketItemQuery } from '#/features/basket/data/basketLine';
import { isDone } from '#/features/basket/data/basketResult';
import type { CartItem } from '#/features/basket/data/cart';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { isGone } from '#/services/http/answer';
import { isSettled } from '#/services/http/useFetchByQuery';

import type { Product } from '../data/product';
import { useGetProductQuery } from '../data/productQuery';

interface ProductParameters {
  productId: string;
  salesChannelId: string;
  storeId?: string;
  brandId?: string;
  /** The basket's line that is to be changed. */
  itemId?: string;
}

interface Opened {
  /** Missing when there is no such product. */
  product?: Product;
  line?: BasketItemAnswer;
  /** Why the page can't be shown. */
  trouble?: ResponseResult;
}

/**
 * The product, and the line that is changed, as they were when the page opened; nothing before both have come. What
 * people choose builds on them, so later answers change nothing.
 */
export function useOpenedProduct(parameters: ProductParameters): Opened | undefined {
  const { productId, salesChannelId, storeId, brandId, itemId } = parameters;
  const { location } = useAddress();
  const product = useGetProductQuery({ productId, storeId, salesChannelId, brandId, ...location });
  const line = useBasketItemQuery({ channel: salesChannelId, itemId, ...location });

  const [opened, setOpened] = useState<Opened>();
  if (!opened && [product, line].every(isSettled)) {
    const found = isGone(product.error) ? undefined : product.data;
    const isUnknown = !found && product.isError && !isGone(product.error);
    const changed = itemId ? changedLine(line, readLine(salesChannelId, itemId)) : undefined;
    setOpened({
      product: found ?? undefined,
      line: changed,
      trouble: isUnknown ? FAILED : changed && troubleIn(changed),
    });
  }
  return opened;
}

/** Without an answer the basket tells: it knows the line better than what came when its page was last open. */
function changedLine(
  { data, isError, error }: ReturnType<typeof useBasketItemQuery>,
  inBasket: CartItem | undefined,
): BasketItemAnswer {
  if (!isError) return data ?? {};
  return isGone(error) ? {} : { cartItem: inBasket };
}

const FAILED: ResponseResult = { infoCode: Code.Error };

function troubleIn({ cartItem, responseResult }: BasketItemAnswer): ResponseResult | undefined {
  if (responseResult && !isDone(responseResult)) return responseResult;
  return cartItem ? undefined : FAILED;
}
