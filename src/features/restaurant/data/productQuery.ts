import { optional, withQuery } from '#/services/endpoints/apiPath';
import { ProductEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery, fetchAnswer } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { Product } from './product';

export const PRODUCT_KEY = 'PRODUCT';
export const PRODUCT_GET_PRODUCT_KEY = 'GET_PRODUCT';

export const productKeyFactory = {
  all: [PRODUCT_KEY],
  getProduct: (productId = '', storeId = '') => [
    PRODUCT_KEY,
    PRODUCT_GET_PRODUCT_KEY,
    productId,
    storeId,
  ],
  getProductMutation: [PRODUCT_KEY, PRODUCT_GET_PRODUCT_KEY],
};

interface ProductRequest {
  productId?: string;
  salesChannelId?: string;
  brandId?: string;
  storeId?: string;
  latitude?: number;
  longitude?: number;
}

/** A product with its prices and option groups, as one store sells it. */
const productOf = (request: ProductRequest) =>
  answerQuery<Product>({
    queryKey: productKeyFactory.getProduct(request.productId, request.storeId),
    path: withQuery(ProductEndpointEnum.product, {
      productId: request.productId,
      salesChannelId: request.salesChannelId,
      brandId: optional(request.brandId),
      storeId: optional(request.storeId),
      latitude: optional(request.latitude),
      longitude: optional(request.longitude),
    }),
  });

export const useGetProductQuery = (request: ProductRequest, enabled = true) =>
  useFetchByQuery({ ...productOf(request), enabled: Boolean(request.productId) && enabled });

/** The same for a press that needs the product now. */
export const fetchProduct = (request: ProductRequest): Promise<Product | null> =>
  fetchAnswer(productOf(request));
