import { fireEvent, screen } from '@testing-library/react';

import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

type Opening = Parameters<typeof openScreen>[2];

const cardDetailForm = {
  cardNo: 'sanal-1',
  walletNumber: '7000001',
  maxAmount: 100,
  authMoto: true,
  authInt: false,
  isActive: true,
};
const chooser = { selectedCardId: '', unSavedCardList: [], cbCardSelectionInfo: () => undefined };

/** Each page would otherwise say that there is nothing, or refuse what people want. */
it.each<[string, string, (opening: Opening) => Promise<unknown>]>([
  [
    'virtual-card/get-all',
    'Veskopay Kartı Bulunamadı!',
    (opening) => openScreen('WalletMainTab', { screen: 'WalletMyCards' }, opening),
  ],
  [
    'credit-card/list',
    'Kayıtlı Kartlarım',
    (opening) => openScreen('WalletCardList', chooser, opening),
  ],
  ['credit-card/list', 'Ödeme Yöntemi', (opening) => openScreen('WalletTopUp', {}, opening)],
  [
    'core/app-settings',
    'camera',
    (opening) => openScreen('WalletQrCode', { isQrCodeScanner: 'true' }, opening),
  ],
  [
    'quest/list',
    '3 Adımda 200 Veskopara Kazanabilirsin!',
    (opening) => openScreen('WalletThreeStepQuest', undefined, opening),
  ],
  [
    'wallet/get-wallet-limit-info',
    'Devam Et',
    (opening) => openScreen('WalletRequestMoney', undefined, opening),
  ],
  [
    'wallet/get-wallet-limit-info',
    'Tutarı Kendin Belirle',
    (opening) => openScreen('WalletVirtualTransactionLimit', { cardDetailForm }, opening),
  ],
  [
    'wallet/get-wallet-limit-info',
    'Bakiye Limiti',
    async (opening) => {
      await openScreen('WalletTransactionFees', undefined, opening);
      fireEvent.click(screen.getByText('Hesap Limitleri'));
      await settled();
    },
  ],
  ['wallet/get-wallet-list', 'Gönder', (opening) => openScreen('WalletIntraMoney', {}, opening)],
])('without %s offers another try before it shows "%s"', async (path, shown, open) => {
  await open({
    user: '1',
    prepare: ({ faults }) => faults.add({ path: `pay/api/v1/${path}`, status: 500 }),
  });
  const isShown = () => (screen.queryByText(shown) ?? screen.queryByTestId(shown)) !== null;
  expect(isShown()).toBe(false);
  await press('Tekrar Dene');
  await settled();
  expect(isShown()).toBe(true);
});
