import { screen, waitFor } from '@testing-library/react';

import { recorded } from '#/platform/recorder';
import { istanbulTime } from '#/services/format/date';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

const payment = {
  id: '1',
  amount: 1250.5,
  // Half past one at night on the fifth, in Istanbul.
  transactionDate: '2027-03-04T22:30:00Z',
  transactionType: 'P2BPayment',
  fromDescription: 'Kiraz',
};

it('hands on a receipt that says what the detail says', async () => {
  const walletNumber = '<img src=x onerror="alert(1)">';
  await openScreen(
    'WalletActivitiesDetail',
    { data: payment },
    {
      user: '1',
      prepare: ({ world }) => void (world.wallets.open('1').numbers.Wallet = walletNumber),
    },
  );
  expect(screen.getByText('1.250,50 TL')).toBeTruthy();
  expect(screen.getByText('5.3.2027 01:30')).toBeTruthy();

  await press('Dekont Gönder');
  await press('Paylaş');
  await waitFor(() => expect(recorded('phone', 'sharePdf')).toHaveLength(1));
  const [name, , html] = recorded('phone', 'sharePdf').at(-1)?.values ?? [];
  expect(name).toBe('VeskoPay-dekont-5.3.2027');
  const page = new DOMParser().parseFromString(String(html), 'text/html');
  const facts = [...page.querySelectorAll('dd')].map(({ textContent }) => textContent);
  expect(facts).toEqual(['1.250,50 TL', walletNumber, 'Harcama', '5.3.2027 01:30', 'Ücretsiz']);
});

it.each([undefined, '', 'yesterday'])('knows no time for %p', (value) =>
  expect(istanbulTime(value)).toEqual({ day: '', time: '' }),
);
