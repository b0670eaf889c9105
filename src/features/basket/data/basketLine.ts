import type { SalesChannelId } from '#/services/channel/salesChannel';
import type { ItemOption } from '#/features/restaurant/data/product';
import { BasketEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import {
  type ChosenOffers,
  countIn,
  countInBasket,
  getToKnowBasket,
  type Place,
  readLine,
} from './basket';
import { basketKeyFactory } from './basketKeyFactory';
import type { Cart, CartItem } from './cart';
import { changeBasket } from './changes';

interface BasketItemRequest extends Place {
  channel?: SalesChannelId;
  itemId?: string;
}

/** One line, as the product screen gets it to change it. */
export interface BasketItemAnswer {
  cartItem?: Pick<CartItem, 'quantity' | 'itemOptions'> & Partial<CartItem>;
  responseResult?: ResponseResult;
}

/** One line, to change it on its product's page. */
export const useBasketItemQuery = (body: BasketItemRequest) =>
  useFetchByQuery<BasketItemAnswer>({
    queryKey: basketKeyFactory.getBasketItem(body.channel, body.itemId),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getItem,
    params: body,
    enabled: Boolean(body.channel && body.itemId),
  });

export interface ItemToAdd {
  productId: string;
  productName: string;
  storeId: string;
  quantity: number;
  itemOptions: ItemOption[];
}

interface CreateBasketItemRequest extends Place {
  channel?: SalesChannelId;
  VersionNumber: 1;
  /** The short label of the current address. */
  address?: string;
  cartItem: ItemToAdd;
}

/** What goes with each change from the basket's own page. */
export interface ChangeTerms extends ChosenOffers {
  channel: string;
  address?: string;
  isElServiceRequest: true;
}

/** From the product's page the line is named inside `cartItem`; the basket sends the whole line back. */
type UpdateBasketItemRequest =
  | (Omit<CreateBasketItemRequest, 'cartItem'> & { cartItem: ItemToAdd & { itemId: string } })
  | (ChangeTerms & { itemId: string; cartItem: CartItem });

/** Without a line: the move to the other channel is to go on without the products that it lacks. */
interface DeleteBasketItemRequest extends Place, Partial<ChangeTerms> {
  itemId?: string;
  versionNumber?: 1;
}

export const useCreateBasketItemMutation = () =>
  useFetchByMutation<Cart, CreateBasketItemRequest>({
    mutationKey: basketKeyFactory.createBasketItem,
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.createItem,
  });

export const useUpdateBasketItemMutation = () =>
  useFetchByMutation<Cart, UpdateBasketItemRequest>({
    mutationKey: basketKeyFactory.updateBasketItem,
    method: RequestMethodEnum.PUT,
    path: BasketEndpointEnum.updateItem,
  });

export const useDeleteBasketItemMutation = () =>
  useFetchByMutation<Cart, DeleteBasketItemRequest>({
    mutationKey: basketKeyFactory.deleteBasketItem,
    method: RequestMethodEnum.DELETE,
    path: BasketEndpointEnum.deleteItem,
  });

// Pages change lines through these three, which look for the change where its answer has got lost. The answer is for the
// page to keep.

/**
 * Added once more, the product would be there twice. Where the answer's basket holds it, it was added, whatever the result
 * has to say of the basket besides.
 */
export function useAddLine() {
  const { mutateAsync: createLine } = useCreateBasketItemMutation();
  return async (request: CreateBasketItemRequest) => {
    const {
      channel: salesChannelId,
      cartItem: { productId, quantity },
    } = request;
    await getToKnowBasket(salesChannelId);
    const wanted = Number(countInBasket(salesChannelId, productId)) + quantity;
    const answer = await changeBasket(
      salesChannelId,
      () => createLine(request),
      () => countInBasket(salesChannelId, productId) === wanted,
    );
    return countIn(answer, productId) === wanted
      ? { ...answer, responseResult: { infoCode: Code.Success }, remark: answer.responseResult }
      : answer;
  };
}

export function useChangeLine() {
  const { mutateAsync: updateLine } = useUpdateBasketItemMutation();
  return (request: UpdateBasketItemRequest) => {
    const { channel: salesChannelId, cartItem } = request;
    const isDone = () => {
      const line = readLine(salesChannelId, cartItem.itemId);
      return line?.quantity === cartItem.quantity && isSameChoice(line, cartItem);
    };
    return changeBasket(salesChannelId, () => updateLine(request), isDone);
  };
}

export function useRemoveLine() {
  const { mutateAsync: deleteLine } = useDeleteBasketItemMutation();
  return (request: DeleteBasketItemRequest & { itemId: string }) =>
    changeBasket(
      request.channel,
      () => deleteLine(request),
      () => !readLine(request.channel, request.itemId),
    );
}

type WithOptions = Pick<CartItem, 'itemOptions'>;

const isSameChoice = (one: WithOptions, other: WithOptions) =>
  chosenIds(one.itemOptions) === chosenIds(other.itemOptions);

/** The back end gives the options back with names and prices, and in an order of its own. */
const chosenIds = (options: ItemOption[] = []): string =>
  options
    .filter(({ isSelected }) => isSelected)
    .map(({ choiceItemId, subItemOptions }) => `${choiceItemId}(${chosenIds(subItemOptions)})`)
    .sort()
    .join();
