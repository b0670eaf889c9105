import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, refreshAnswer } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { checkoutKeyFactory } from './checkoutKeyFactory';

export interface SavedOrderNote {
  id: string;
  note: string;
}

const savedNotes = answerQuery<SavedOrderNote[]>({
  needs: ['id', 'note'],
  queryKey: checkoutKeyFactory.getOrderNote(),
  path: CheckoutEndpointEnum.getOrderNote,
});

export const useGetOrderNoteQuery = () => useFetchByQuery(savedNotes);

export const useAddOrderNoteMutation = () =>
  useFetchByMutation<unknown, { note: string }>({
    mutationKey: checkoutKeyFactory.addOrderNote(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.addOrderNote,
  });

export const useDeleteOrderNoteMutation = ({
  onSuccess,
  onError,
}: {
  onSuccess?: () => void;
  onError?: () => void;
}) =>
  useFetchByMutation<unknown, { id: string }>({
    mutationKey: checkoutKeyFactory.deleteOrderNote(),
    method: RequestMethodEnum.DELETE,
    path: CheckoutEndpointEnum.addOrderNote,
    onSuccess: (answer) => {
      if (answer?.data) onSuccess?.();
    },
    onError: () => onError?.(),
    onSettled: () => refreshAnswer(savedNotes),
  });
