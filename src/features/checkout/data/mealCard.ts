import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { checkoutKeyFactory } from './checkoutKeyFactory';

/** A saved meal card. */
export interface MealCard {
  /** The code of the provider's payment method. */
  cardProvider: string;
  /** The card's number, or the telephone number that stands for it. */
  cardToken?: string;
  cardType?: string;
}

/** Part of a meal card's money, chosen for one payment. */
export interface MealCardWallet {
  walletId: string | number;
  productId: string | number;
}

/** The providers of meal cards, as payments name them. */
export type ApmType = 'EDENRED' | 'METROPOL' | 'MULTINET';

/** The saved meal cards of these providers, named by the codes of their payment methods. */
const savedMealCards = (cardTypes?: readonly string[]) =>
  answerQuery<MealCard[]>({
    needs: ['cardProvider'],
    queryKey: checkoutKeyFactory.getMealCardList({ cardTypes }),
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.getMealCardList,
    params: { apmTypes: cardTypes },
  });

export const useGetSavedMealCardListQuery = ({ cardTypes }: { cardTypes?: readonly string[] }) =>
  useFetchByQuery({ ...savedMealCards(cardTypes), enabled: Boolean(cardTypes?.length) });

export const useDeleteMealCard = () =>
  useFetchByMutation<unknown, { apmTypes: string[] }>({
    mutationKey: checkoutKeyFactory.deleteMealCard(),
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.mealCardDelete,
  });
