import { act, fireEvent, screen } from '@testing-library/react';

import { fetchBasket } from '#/features/basket/data/basket';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

import { paymentChoice } from '../data/paymentChoice';

const DAY = 86_400_000;

const choose = async (name: string) => press(name, 'radio');
const confirm = () => press('Onayla');
const chosenDay = () => paymentChoice.read().config.scheduledOrderDate?.slice(0, 10);

test('tomorrow stays the day for which it was chosen, also past midnight', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  await openScreen('Checkout', {}, { user: '1', basket: true });
  await choose('İleri Tarihte Gelsin');
  await choose('Yarın');
  await choose('12:00');
  clock.mockImplementation(() => now + DAY);
  await confirm();
  // In Istanbul it is three hours later than in the text.
  const tomorrow = new Date(now + DAY + 3 * 3_600_000).toISOString().slice(0, 10);
  expect(chosenDay()).toBe(tomorrow);

  // By now it is today's. Who looks again and confirms doesn't put it off.
  await act(() => fetchBasket('10'));
  const [, editTime] = screen.getAllByTestId('edit-icon') as [HTMLElement, HTMLElement];
  fireEvent.click(editTime);
  const today = await screen.findByRole('radio', { name: 'Bugün' });
  expect(today.getAttribute('aria-checked')).toBe('true');
  clock.mockRestore();
});
