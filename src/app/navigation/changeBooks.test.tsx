import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { WalletRoutes } from '#/features/wallet/routes';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import type { World } from '#backend/world';
import { giveInstruction, TROUBLES } from '#test/books';
import type { ConnectedBackend } from '#test/connect';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { KIZILAY } from '#test/places';
import { press } from '#test/press';
import { settled } from '#test/render';

const ADDRESSES = 'mv/user/api/v1/user-address';
const INSTRUCTION = 'pay/api/v1/automatic-topup';
const SAVED_CARDS = 'pay/api/v1/credit-card';
const VIRTUAL_CARD = 'pay/api/v1/virtual-card';

const pressInTurn = async (...names: (string | RegExp)[]) => {
  for (const name of names) await press(name);
};
const fill = async (label: string, ...texts: string[]) => {
  const fields = await screen.findAllByLabelText(label);
  texts.forEach((text, index) =>
    fireEvent.change(fields[index] as HTMLElement, { target: { value: text } }),
  );
};
const openCards = (isVeskopayCards: boolean) =>
  goTo('WalletMainTab', { screen: 'WalletMyCards', params: { isVeskopayCards } });

const virtualCard = () => ({
  cardNo: 'sanal-1',
  monthlyMaxAmount: 100,
  authMoto: true,
  authInt: false,
  isActive: true,
});
const openVirtualCard = () =>
  goTo('WalletVeskopayCardDetails', {
    veskopayCard: { id: 'sanal-1', cardNumber: '9792 **01', name: 'Deniz', details: '12/30' },
  });

const addressNames = ({ addresses }: World) =>
  addresses.listOf({ kind: 'user', userId: '1', deviceId: '' }).map(({ name }) => name);

interface Change {
  prepare?: (world: World) => unknown;
  /** Shows what is changed. */
  open: () => Promise<unknown>;
  /** From there to the last press. */
  make: (backend: ConnectedBackend) => Promise<unknown>;
  path: string;
  /** The same path gets another call before. */
  isAskedBefore?: boolean;
  books: (world: World) => unknown;
  /** What stands in the books afterwards. */
  hold: unknown;
  /** What people read then, and not before. */
  reads: string | RegExp | (() => boolean);
}

const CHANGES: Record<string, Change> = {
  'a new virtual card': {
    open: () => openCards(true),
    make: () => pressInTurn('Sanal Kart Oluştur', 'Kartımı Oluştur'),
    path: `${VIRTUAL_CARD}/create`,
    books: ({ wallets }) => wallets.open('1').virtualCard?.isActive,
    hold: true,
    reads: /^Veskopay Sanal Kart/,
  },
  'a limit': {
    prepare: ({ wallets }) => (wallets.open('1').virtualCard = virtualCard()),
    open: openVirtualCard,
    make: async () => {
      await pressInTurn(/^Harcama Limiti/);
      await fill('Tutarı Kendin Belirle', '250');
      await pressInTurn('Onayla');
    },
    path: `${VIRTUAL_CARD}/set-limit`,
    books: ({ wallets }) => wallets.open('1').virtualCard?.monthlyMaxAmount,
    hold: 250,
    reads: '250,00 TL',
  },
  'a card that is switched off': {
    prepare: ({ wallets }) => (wallets.open('1').virtualCard = virtualCard()),
    open: openVirtualCard,
    make: async () => void fireEvent.click(screen.getByRole('switch')),
    path: `${VIRTUAL_CARD}/set-as-passive`,
    books: ({ wallets }) => wallets.open('1').virtualCard?.isActive,
    hold: false,
    reads: () => screen.queryByRole('switch', { checked: false }) !== null,
  },
  'a new instruction': {
    open: () => goTo('WalletAutomaticInstruction'),
    make: async () => {
      await pressInTurn(/^Otomatik Talimat Oluştur/);
      await fill('Tutar Belirle', '100', '250');
      await pressInTurn('Onayla');
    },
    path: `${INSTRUCTION}/create`,
    books: ({ wallets }) => wallets.open('1').instruction?.topupAmount,
    hold: 250,
    reads: '100,00 TL altında 250,00 TL yükle',
  },
  'a deleted instruction': {
    prepare: giveInstruction,
    open: () => goTo('WalletAutomaticInstruction'),
    make: () => pressInTurn('Düzenle / Sil', 'Sil', 'Devam Et'),
    path: `${INSTRUCTION}/delete`,
    books: ({ wallets }) => wallets.open('1').instruction,
    hold: undefined,
    reads: 'Kayıtlı Otomatik Talimat Bulunamadı!',
  },
  'a new card': {
    open: () => openCards(false),
    make: async ({ world }) => {
      await pressInTurn('Kart Ekle');
      await fill('Kart Üzerindeki Adın Soyadın', 'Deniz');
      await fill('Kart Numaran', '4242424242424242');
      await fill('Son Kullanma Tarihi', '1290');
      await fill('CVV', '012');
      await pressInTurn('Kartı Ekle');
      await waitFor(() => expect(currentRouteName()).toBe('WalletBankVerification'));
      const [step = ''] = world.wallets.open('1').pendingCards.keys();
      world.bankChecks.confirm(step);
      const { onPaymentSuccess } = navigationRef.getCurrentRoute()
        ?.params as WalletRoutes['WalletBankVerification'];
      await act(async () => onPaymentSuccess());
    },
    path: `${SAVED_CARDS}/create`,
    isAskedBefore: true,
    books: ({ wallets }) => wallets.open('1').cards.filter(({ cardBin }) => cardBin === '424242'),
    hold: [expect.anything()],
    reads: '4242 **** **** **42',
  },
  'a deleted card': {
    prepare: ({ wallets }) => wallets.open('1').cards.pop(),
    open: () => goTo('MySavedCards'),
    make: () => pressInTurn('Sil', 'Devam Et'),
    path: `${SAVED_CARDS}/delete`,
    books: ({ wallets }) => wallets.open('1').cards,
    hold: [],
    reads: 'Kayıtlı Kartın Bulunmuyor',
  },
  'a new address': {
    open: () => goTo('MyAddresses'),
    make: async () => {
      await goTo('CreateAddress', { ...KIZILAY });
      await screen.findByDisplayValue('Karanfil Sokak');
      await fill('Adres Başlığı', 'Yuva');
      await fill('Bina No', '5/A');
      await fill('Daire No', '3');
      await pressInTurn('Adresi Kaydet');
    },
    path: `${ADDRESSES}/add-user-address`,
    books: (world) => addressNames(world).filter((name) => name === 'Yuva'),
    hold: ['Yuva'],
    reads: 'Yuva',
  },
  'a renamed address': {
    open: () => goTo('MyAddresses'),
    make: async () => {
      await pressInTurn('Düzenle: Ofis');
      await fill('Adres Başlığı', 'Büro');
      await pressInTurn('Adresi Güncelle');
    },
    path: `${ADDRESSES}/update-user-address`,
    books: (world) => addressNames(world).filter((name) => name && /^(Ofis|Büro)$/.test(name)),
    hold: ['Büro'],
    reads: 'Büro',
  },
  'another name': {
    open: () => goTo('UserInformation'),
    make: async () => {
      await fill('Ad', 'Ada');
      await pressInTurn('Kaydet');
    },
    path: 'mv/user/api/v1/users',
    isAskedBefore: true,
    books: ({ users }) => users.find('1')?.firstname,
    hold: 'Ada',
    reads: 'Ada',
  },
};

const isRead = (text: Change['reads']) =>
  typeof text === 'function'
    ? text()
    : screen.queryAllByText(text).length + screen.queryAllByDisplayValue(text).length > 0;

const FAILURE = /hata oluştu|^Hata$|yanlış gitti/;

describe.each(Object.entries(CHANGES))('%s is read as it stands in the books', (_, change) => {
  const { prepare, open, make, path, isAskedBefore, books, hold, reads } = change;

  it.each(TROUBLES)('when its answer %s', async (_, { fault, isLeft }) => {
    const backend = await openScreen('Settings', undefined, {
      user: '1',
      prepare: ({ world }) => void prepare?.(world),
    });
    const { faults, sent, world } = backend;
    await open();
    await settled();
    expect(isRead(reads)).toBe(false);

    if (isAskedBefore) faults.add({ path });
    const letGo = faults.hold(path, fault);
    await make(backend);
    await waitFor(() =>
      expect(sent.some(({ method, url }) => method !== 'GET' && url.startsWith(path))).toBe(true),
    );
    expect(screen.getAllByTestId('loading').length).toBeGreaterThan(0);
    if (isLeft) {
      act(() => navigationRef.goBack());
      await open();
      await waitFor(() => expect(queryClient.isFetching()).toBe(0));
      expect(isRead(reads)).toBe(false);
    }
    letGo();
    await settled();

    expect(books(world)).toEqual(hold);
    await waitFor(() => expect(isRead(reads)).toBe(true));
    expect(isRead(FAILURE)).toBe(false);
  });
});
