import { useBasketQuery } from '#/features/basket/data/basket';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import { paymentChoice } from './data/paymentChoice';
import type { ChosenPaymentMethod } from './data/paymentMethod';
import { setSelectPaymentMethods } from './rules/cartRequest';
import { selectedMethods } from './rules/selectedMethods';

/** What the current channel's order will be paid with, or nothing while nothing that its store takes is chosen. */
export function useSelectPaymentMethod(): ChosenPaymentMethod[] | undefined {
  const { salesChannelId } = useSalesChannelId();
  const { data: cart } = useBasketQuery({ channel: salesChannelId }, false);
  return selectedMethods(paymentChoice.useValue(), setSelectPaymentMethods(cart).paymentItems);
}
