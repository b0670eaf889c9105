import { useState } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { type BasketItemAnswer, useBasketItemQuery } from '#/features/basket/data/basketLine';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { isGone } from '#/services/http/answer';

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
    const hasFailed = (itemId && line.isError) || (product.isError && !isGone(product.error));
    setOpened({
      product: product.data ?? undefined,
      line: line.data,
      trouble: hasFailed ? { infoCode: Code.Error } : troubleIn(line.data),
    });
  }
  return opened;
}

const isSettled = ({
  isEnabled,
  isFetchedAfterMount,
}: Record<'isEnabled' | 'isFetchedAfterMount', boolean>) => !isEnabled || isFetchedAfterMount;

const troubleIn = ({ responseResult }: BasketItemAnswer = {}) =>
  responseResult && responseResult.infoCode !== Code.Success ? responseResult : undefined;
