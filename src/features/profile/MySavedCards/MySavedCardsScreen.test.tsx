import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import type { SavedCard } from '#/features/checkout/data/card';
import * as network from '#/features/checkout/Masterpass/useMasterpass';
import { setItemToStorage } from '#/services/storage/storage';
import { SELECTED_CARD_KEY } from '#/services/storage/storageKeys';
import type { Backend } from '#backend/createBackend';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

type Network = ReturnType<typeof network.useMasterpass>;

const DELETE = 'pay/api/v1/credit-card/delete';
const banks = () => screen.queryAllByText(/Bank/).map(({ textContent }) => textContent);

afterEach(() => jest.restoreAllMocks());

async function deleteFirst() {
  await userEvent.click(screen.getAllByRole('button', { name: 'Sil' })[0] as HTMLElement);
  const confirm = await screen.findByRole('button', { name: 'Devam Et' });
  fireEvent.click(confirm);
  fireEvent.click(confirm);
}

it('deletes a card once, after a question, and keeps it where that fails', async () => {
  const { faults, sent } = await openScreen('MySavedCards', {}, { user: '1' });
  const [first = '', second = ''] = banks();

  faults.add({ path: DELETE, status: 500, times: 1 });
  await deleteFirst();
  expect(
    await screen.findByText('Kart silinirken bir hata oluştu. Lütfen tekrar deneyin.'),
  ).toBeTruthy();
  expect(banks()).toEqual([first, second]);

  await deleteFirst();
  expect(await screen.findByText('Kart başarılı bir şekilde silindi.')).toBeTruthy();
  await waitFor(() => expect(banks()).toEqual([second]));
  expect(sent.filter(({ url }) => url === DELETE)).toHaveLength(2);
});

it('shows the card that was used last before the others', async () => {
  await openScreen('MySavedCards', {}, { user: '1' });
  const [first, second] = banks();
  cleanup();
  setItemToStorage(SELECTED_CARD_KEY, '2');
  await openScreen('MySavedCards', {}, { user: '1' });
  expect(banks()).toEqual([second, first]);
});

it.each<[string, (backend: Backend) => void]>([
  ['the answer got lost', ({ faults }) => faults.add({ path: DELETE, loseAnswer: true, times: 1 })],
  ['another phone has deleted it', ({ world }) => void world.wallets.open('1').cards.shift()],
])('says that a card is gone although %s', async (_, happen) => {
  happen(await openScreen('MySavedCards', {}, { user: '1' }));
  await deleteFirst();
  expect(await screen.findByText('Kart başarılı bir şekilde silindi.')).toBeTruthy();
});

it('has the back end delete a card of the network that has no alias there', async () => {
  const deleteCard = jest.fn();
  const card = { id: 0, cardToken: 'mp', cardIssuerBank: 'Ağ', isMasterpassCard: true };
  const state: Partial<Network> = {
    isError: false,
    masterpassToken: 'token',
    getCards: async () => [card],
    deleteCard,
  };
  jest.spyOn(network, 'useMasterpass').mockReturnValue(state as Network);
  const { sent } = await openScreen('MySavedCards', {}, { user: '3' });
  await deleteFirst();
  await waitFor(() =>
    expect(sent.find(({ url }) => url === DELETE)?.body).toEqual({ cardToken: 'mp' }),
  );
  expect(deleteCard).not.toHaveBeenCalled();
});

it('says to nobody that they have no card before the network has named theirs', async () => {
  let answer: (cards: SavedCard[]) => void = jest.fn();
  const getCards = () => new Promise<SavedCard[]>((resolve) => (answer = resolve));
  const state: Partial<Network> = { isError: false, masterpassToken: 'token', getCards };
  jest.spyOn(network, 'useMasterpass').mockReturnValue(state as Network);
  await openScreen('Settings', undefined, { user: '3' });
  jest.useFakeTimers({ advanceTimers: true });
  await goTo('MySavedCards', {});
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByTestId('loading')).toBeNull();
  expect(screen.queryByText('Kayıtlı Kartın Bulunmuyor')).toBeNull();
  await act(async () => answer([{ id: 0, cardToken: 'mp', cardIssuerBank: 'Ağ Bank' }]));
  expect(await screen.findByText('Ağ Bank')).toBeTruthy();
});

it('offers another try where the cards cannot be read', async () => {
  const LIST = 'pay/api/v1/credit-card/list';
  const prepare = ({ faults }: Backend) => void faults.add({ path: LIST, status: 500, times: 1 });
  await openScreen('MySavedCards', {}, { user: '1', prepare });
  expect(screen.queryByText('Kayıtlı Kartın Bulunmuyor')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Yeni Kart Ekle' })).toBeNull();
  await press('Tekrar Dene');
  await waitFor(() => expect(banks()).toHaveLength(2));
  expect(screen.getByRole('button', { name: 'Yeni Kart Ekle' })).toBeTruthy();
});
