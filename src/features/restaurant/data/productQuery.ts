import { optional, withQuery } from '#/services/endpoints/apiPath';
import { ProductEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { send } from '#/services/http/httpClient';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';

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

const pathOf = (request: ProductRequest) =>
  withQuery(ProductEndpointEnum.product, {
    productId: request.productId,
    salesChannelId: request.salesChannelId,
    brandId: optional(request.brandId),
    storeId: optional(request.storeId),
    latitude: optional(request.latitude),
    longitude: optional(request.longitude),
  });

/** A product with its prices and option groups, as one store sells it. */
export const useGetProductQuery = (request: ProductRequest, enabled = true) =>
  useFetchByQuery<Product>({
    queryKey: productKeyFactory.getProduct(request.productId, request.storeId),
    path: pathOf(request),
    enabled: Boolean(request.productId) && enabled,
  });

/** The same for a press that needs the product now. */
export const fetchProduct = async (request: ProductRequest): Promise<Product | undefined> => {
  const { data } = await queryClient.fetchQuery({
    queryKey: productKeyFactory.getProduct(request.productId, request.storeId),
    queryFn: () =>
      send<Product | undefined>({ method: RequestMethodEnum.GET, url: pathOf(request) }),
  });
  return data;
};
