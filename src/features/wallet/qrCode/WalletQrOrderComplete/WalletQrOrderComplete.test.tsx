import { act, screen } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { noteServiceTime } from '#/services/http/serviceTime';
import { getItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { toKurus, userAccount } from '#backend/wallet/ledger';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';

const text = () => document.body.textContent;
const endOfCode = () =>
  JSON.parse(String(getItemFromStorage(StorageKeyEnum.QrCampaignTimer))).endTime;

it.each([
  [{ amount: '1234', earnedVp: '7.5' }, '1234,00 TL ödemen alındı', '7.5 Vesko Para kazandın!'],
  [{ amount: '12.5', earnedVp: '0' }, '12,50 TL ödemen alındı', undefined],
  // Nobody has paid that.
  [{ amount: '1500' }, 'Siparişin Onaylandı!Siparişinin durumunu', undefined],
  [{ amount: 'abc' }, 'Siparişin Onaylandı!Siparişinin durumunu', undefined],
])('confirms %p as far as the wallet has paid', async (parameters, payment, earning) => {
  const lira = Number(parameters.amount);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-12-31T23:55+03:00'));
  await openScreen('WalletQrOrderComplete', parameters, {
    user: '1',
    prepare: ({ world: { ledger } }) => {
      if (!(lira < 1250)) return;
      const payment = { money: 'Wallet', type: 'P2BPayment', title: 'Kasa' } as const;
      const [account, amount] = [userAccount('1'), toKurus(lira)] as const;
      ledger.book('till', { ...payment, from: account, to: 'till', amount });
      ledger.book('gift', { ...payment, from: 'opening', to: account, amount });
      // On a phone whose clock is fast.
      clock.mockReturnValue(Date.parse('2027-01-01T00:21+03:00'));
      noteServiceTime('2027-01-01T00:01+03:00');
    },
  });
  expect(text()).toContain(payment);
  if (earning) expect(text()).toContain(earning);
  else expect(text()).not.toContain('kazandın');
  expect(await screen.findByText('1250,00 TL')).toBeTruthy();
  clock.mockRestore();
  noteServiceTime(new Date());
});

it('ends the code each time it comes to the front, and offers a wallet to whoever has none', async () => {
  const later = JSON.stringify({ endTime: Date.now() + 60_000 });
  setItemToStorage(StorageKeyEnum.QrCampaignTimer, later);
  await openScreen('WalletQrOrderComplete', { amount: '10', earnedVp: '5' }, { user: '3' });
  expect(endOfCode()).toBeLessThanOrEqual(Date.now());
  expect(text()).not.toContain('kazandın');
  expect(screen.getByText(/aktive et!/)).toBeTruthy();

  await goTo('WalletOnboarding');
  setItemToStorage(StorageKeyEnum.QrCampaignTimer, later);
  await act(async () => navigationRef.goBack());
  expect(endOfCode()).toBeLessThanOrEqual(Date.now());
});
