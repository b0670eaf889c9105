import { act, waitFor } from '@testing-library/react';

import { connectAsUser } from '#test/connect';
import { renderHookWithApp } from '#test/render';

import type { SavedCard } from '../data/card';
import * as network from '../Masterpass/useMasterpass';
import { useCreditCard } from './useCreditCard';

const networkCard = { id: 1, cardToken: 'mp', isMasterpassCard: true } as SavedCard;

const SAVED_CARDS = 'pay/api/v1/credit-card/list';

type Network = ReturnType<typeof network.useMasterpass>;

/** The card network as it stands towards the user. */
const meetNetwork = (state: Partial<Network>) =>
  jest.spyOn(network, 'useMasterpass').mockReturnValue({ isError: false, ...state } as Network);

function openCards(delay = 0) {
  connectAsUser().faults.add({ path: SAVED_CARDS, delay });
  const { result } = renderHookWithApp(() => useCreditCard());
  const tokens = () => result.current.allCreditCards.map(({ cardToken }) => cardToken);
  return { result, tokens };
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the network’s cards follow the saved ones, and the last of them can be deleted', async () => {
  let cards = [networkCard];
  meetNetwork({ masterpassToken: 'token', getCards: async () => cards });
  const { result, tokens } = openCards();
  expect(result.current.fetchStatus).toBe('fetching');
  await waitFor(() => expect(tokens()).toHaveLength(3));
  expect(tokens().at(-1)).toBe('mp');
  expect(result.current.fetchStatus).toBe('idle');

  cards = [];
  act(() => result.current.refetch());
  await waitFor(() => expect(tokens()).toHaveLength(2));
  expect(result.current.fetchStatus).toBe('paused');
});

test.each([
  ['nobody waits long for a network that says nothing', 0, 2000],
  ['who has saved cards doesn’t read that there are none while the list is slow', 4000, 4000],
])('%s', async (_, delay, wait) => {
  jest.useFakeTimers();
  meetNetwork({});
  const { result, tokens } = openCards(delay);
  await act(() => jest.advanceTimersByTimeAsync(wait - 100));
  expect(result.current.fetchStatus).toBe('fetching');
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(result.current.fetchStatus).not.toBe('fetching');
  expect(tokens()).toHaveLength(2);
});
