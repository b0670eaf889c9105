import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { periodsUntil } from '../../data/loyaltyFilters';

const choose = async (field: RegExp, choice: string) => {
  await press(field);
  await userEvent.click(await screen.findByText(choice));
  await press('Seç');
  await settled();
};

it('narrows the history by kind', async () => {
  const backend = await openScreen('WalletVeskoMoneyActivities', undefined, { user: '1' });
  expect(await screen.findByText('Arkadaş daveti')).toBeTruthy();
  const kinds = () =>
    backend.sent
      .filter(({ url }) => url.includes('summary-record-by-filter'))
      .map(({ url }) => new URLSearchParams(url.split('?')[1]).get('transactionType'));
  expect(kinds().at(-1)).toBeNull();

  await choose(/^İşlem Türleri/, 'VP Harcama');
  expect(kinds().at(-1)).toBe('5004');
  expect(screen.getAllByText('Vesko Para Harcama').length).toBeGreaterThan(0);
  expect(screen.queryByText('Arkadaş daveti')).toBeNull();
});

it('counts its periods back from now by whole months', () =>
  expect(
    periodsUntil(new Date('2027-03-31T09:00:00Z')).map(({ title, value }) => [title, value]),
  ).toEqual([
    ['Tümü', '2017-03-31T09:00:00.000Z'],
    ['Son 1 Ay', '2027-03-03T09:00:00.000Z'],
    ['Son 3 Ay', '2026-12-31T09:00:00.000Z'],
    ['Son 6 Ay', '2026-10-01T09:00:00.000Z'],
    ['Son 1 Yıl', '2026-03-31T09:00:00.000Z'],
  ]));
