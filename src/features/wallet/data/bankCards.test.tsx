import { act, waitFor } from '@testing-library/react';

import { useDeleteCard, useGetCreditCard } from '#/features/checkout/data/card';
import { connectAsUser } from '#test/connect';
import { renderHookWithApp } from '#test/render';

import { useCardListQuery } from './bankCards';

it('offers a deleted card no longer, neither in the wallet nor at the checkout', async () => {
  connectAsUser();
  const { result } = renderHookWithApp(() => ({
    lists: [useCardListQuery({ enabled: true }).data, useGetCreditCard().data],
    deleteCard: useDeleteCard().mutateAsync,
  }));
  const ids = () => result.current.lists.map((cards) => cards?.map(({ id }) => id));
  await waitFor(() =>
    expect(ids()).toEqual([
      [1, 2],
      [1, 2],
    ]),
  );

  const cardToken = result.current.lists[0]?.[0]?.cardToken ?? '';
  await act(async () => void (await result.current.deleteCard({ cardToken })));
  await waitFor(() => expect(ids()).toEqual([[2], [2]]));
});
