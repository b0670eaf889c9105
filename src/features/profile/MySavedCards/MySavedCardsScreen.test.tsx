import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { setItemToStorage } from '#/services/storage/storage';
import { SELECTED_CARD_KEY } from '#/services/storage/storageKeys';

import { openScreen } from '../../../../test/openScreen';

const DELETE = 'pay/api/v1/credit-card/delete';
const banks = () => screen.queryAllByText(/Bank/).map(({ textContent }) => textContent);

it('deletes a card once, after a question, and keeps it where that fails', async () => {
  const { faults, sent } = await openScreen('MySavedCards', {}, { user: '1' });
  const [first = '', second = ''] = banks();
  const deleteFirst = async () => {
    await userEvent.click(screen.getAllByRole('button', { name: 'Sil' })[0] as HTMLElement);
    const confirm = await screen.findByRole('button', { name: 'Devam Et' });
    fireEvent.click(confirm);
    fireEvent.click(confirm);
  };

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
