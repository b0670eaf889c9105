import { screen } from '@testing-library/react';

import { forgetRecorded, recorded } from '#/platform/recorder';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const bankDetail = {
  id: '1',
  logoUrl: '',
  bankName: 'Örnek Bankası',
  iban: 'TR330006100519786457841326',
  accountHolderName: 'Örnek A.Ş.',
};

const openBank = async () => {
  await goTo('WalletBankDetail', { bankDetail });
  await settled();
  await press('Onayla');
};

it('shows an IBAN in fours, and copies it as banks take it', async () => {
  forgetRecorded();
  await openScreen('WalletBankList', {}, { user: '1' });
  await openBank();
  expect(screen.getByLabelText<HTMLInputElement>('IBAN').value).toBe(
    'TR33 0006 1005 1978 6457 8413 26',
  );
  await press('Kopyala: IBAN');
  expect(recorded('phone', 'copyToClipboard').map(({ values }) => values)).toEqual([
    [bankDetail.iban],
  ]);
});

it('lets nobody send money without the number of the wallet', async () => {
  const { faults } = await openScreen('WalletBankList', {}, { user: '1' });
  faults.add({ path: 'pay/api/v1/wallet/get-wallet-list', status: 500 });
  await openBank();
  expect(screen.queryByLabelText('IBAN')).toBeNull();
  await press('Tekrar Dene');
  const number = await screen.findByLabelText<HTMLInputElement>('Açıklama (Cüzdan Hesap No)');
  expect(number.value).toMatch(/^\d+$/);
});
