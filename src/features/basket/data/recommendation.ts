import type { SalesChannelId } from '#/services/channel/salesChannel';
import { BasketEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, readAnswer } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { getItemToArray, setItemToArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

export const RECOMMENDATION_KEY = 'RECOMMENDATION_KEY';
export const GET_RECOMMENDATION_KEY = 'GET_RECOMMENDATION_KEY';

export const recommendationKeyFactory = {
  recommendation: [RECOMMENDATION_KEY],
  getRecommendation: (salesChannelId: SalesChannelId) => [
    RECOMMENDATION_KEY,
    GET_RECOMMENDATION_KEY,
    salesChannelId,
  ],
};

/** A product that the back end proposes for the basket. */
export interface RecommendedProduct {
  productId: string;
  name: string;
  price?: number;
  /** Shown beside the price when there is one. */
  discountedAmount?: number;
  imageUri?: string;
  currency?: string;
}

interface RecommendationRequest {
  channel?: SalesChannelId;
  userId?: string | null;
}

const recommendationsOf = (body: RecommendationRequest) =>
  answerQuery<RecommendedProduct[]>({
    needs: ['productId', 'name', 'price'],
    queryKey: recommendationKeyFactory.getRecommendation(body.channel),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getRecommendation,
    params: body,
  });

export const useRecommendationQuery = (body: RecommendationRequest, enabled: boolean) =>
  useFetchByQuery({ ...recommendationsOf(body), enabled });

/** What was recommended last, for whoever doesn't draw it. */
export const readRecommendations = (salesChannelId: SalesChannelId) =>
  readAnswer(recommendationsOf({ channel: salesChannelId }));

type Named = { productId: string };

/**
 * Remembers that a product came into the basket because it was recommended: it was pressed as such, or it stands
 * in the list of recommendations. The basket forgets it when the line goes.
 */
export function handleRecommendation(
  recommended: Named[] | Named | undefined,
  product?: Named,
): void {
  const found = Array.isArray(recommended)
    ? recommended.find(({ productId }) => productId === product?.productId)
    : recommended;
  if (found?.productId) setItemToArray(StorageKeyEnum.DSRecommenderItems, found.productId);
}

/** How events name where a product came from. */
export const isSameRecommendationID = (productId: string | undefined): 'DS' | 'Default' =>
  productId && getItemToArray(StorageKeyEnum.DSRecommenderItems).includes(productId)
    ? 'DS'
    : 'Default';
