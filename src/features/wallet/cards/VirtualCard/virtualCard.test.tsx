import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { Fault } from '#backend/core/faults';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { settled } from '#test/render';

const CARD = 'pay/api/v1/virtual-card';
const REFUSED = { status: 400, body: { data: { message: 'Olmaz' } } };
const card = {
  cardNo: 'sanal-1',
  monthlyMaxAmount: 100,
  authMoto: true,
  authInt: false,
  isActive: true,
};
const item = { id: card.cardNo, cardNumber: '9792 **01', name: 'Deniz Yılmaz', details: '12/30' };

let backend: ConnectedBackend;
const wallet = () => backend.world.wallets.open('1');
const sent = (name: string) => backend.sent.filter(({ url }) => url === `${CARD}/${name}`);
const pressPart = async (element: HTMLElement) => {
  await userEvent.click(element);
  await settled();
};
const button = (name: string | RegExp) => screen.getByRole('button', { name });

beforeEach(async () => {
  backend = await openScreen('Settings', undefined, { user: '1' });
});

describe('a new card', () => {
  const open = async () => {
    wallet().level = 20;
    await goTo('WalletAddVeskopayCard', undefined);
    await settled();
  };

  it.each<[string, Partial<Fault> | undefined, string, boolean]>([
    ['is made', undefined, 'Veskopay kartın başarıyla oluşturuldu.', true],
    [
      'is made although the answer got lost',
      { loseAnswer: true },
      'Veskopay kartın başarıyla oluşturuldu.',
      true,
    ],
    ['is refused', REFUSED, 'Olmaz', false],
    ['fails with a reason', { ...REFUSED, status: 500 }, 'Olmaz', false],
    ['never reached the service', { hangUp: true }, 'Bir şeyler yanlış gitti', false],
  ])('%s', async (_, fault, text, isMade) => {
    await open();
    if (fault) backend.faults.add({ path: `${CARD}/create`, ...fault });
    await pressPart(button('Kartımı Oluştur'));
    expect(screen.getByText(text)).toBeTruthy();
    expect(stack()).toBe('Settings');
    expect(wallet().virtualCard !== undefined).toBe(isMade);
  });

  it('waits for the wallet that it belongs to', async () => {
    backend.faults.add({ path: 'pay/api/v1/wallet/get-wallet-list', status: 500 });
    await open();
    expect(screen.queryByRole('button', { name: 'Kartımı Oluştur' })).toBeNull();
    await pressPart(button('Tekrar Dene'));
    await pressPart(button('Kartımı Oluştur'));
    expect(sent('create')[0]?.body).toMatchObject({ walletNumber: wallet().numbers.Wallet });
  });
});

describe('a card', () => {
  const open = async () => {
    wallet().virtualCard = { ...card };
    await goTo('WalletVeskopayCardDetails', { veskopayCard: item });
    await settled();
  };
  const isOn = () => screen.getByRole('switch').getAttribute('aria-checked') === 'true';

  it('is switched off and on, and nothing else is changed about it', async () => {
    await open();
    const body = { walletNumber: wallet().numbers.Wallet, cardNo: card.cardNo };
    await pressPart(screen.getByRole('switch'));
    expect(isOn()).toBe(false);
    expect(sent('set-as-passive').map((call) => call.body)).toEqual([body]);
    await pressPart(screen.getByRole('switch'));
    expect(isOn()).toBe(true);
    expect(sent('set-as-active').map((call) => call.body)).toEqual([body]);
    expect(sent('set-limit')).toEqual([]);
    expect(wallet().virtualCard).toEqual(card);
  });

  it.each<[string, Partial<Fault>, boolean]>([
    ['refusal', REFUSED, true],
    ['lost answer', { loseAnswer: true }, false],
  ])('shows its true state after a %s', async (_, fault, isActive) => {
    await open();
    backend.faults.add({ path: `${CARD}/set-as-passive`, ...fault });
    await pressPart(screen.getByRole('switch'));
    expect(isOn()).toBe(isActive);
    expect(wallet().virtualCard?.isActive).toBe(isActive);
    expect(screen.queryByText('Hata') !== null).toBe(isActive);
  });

  it('opens its limit only with its own permissions at hand', async () => {
    backend.faults.add({ path: `${CARD}/get-card-info`, status: 200, body: { data: null } });
    await open();
    // A card that works must not seem to be off.
    expect(screen.queryByRole('switch')).toBeNull();
    await pressPart(button('Tekrar Dene'));
    await pressPart(button(/Harcama Limiti Belirle/));
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      cardDetailForm: {
        walletNumber: wallet().numbers.Wallet,
        cardNo: card.cardNo,
        maxAmount: 100,
        authMoto: true,
        authInt: false,
        isActive: true,
      },
    });
  });

  describe('has a limit that', () => {
    const field = () => screen.getByLabelText<HTMLInputElement>('Tutarı Kendin Belirle');
    const isReady = () => button('Onayla').getAttribute('aria-disabled') !== 'true';
    const type = async (text: string) => {
      await userEvent.clear(field());
      if (text) await userEvent.type(field(), text);
    };
    const openLimit = async () => {
      await open();
      await pressPart(button(/Harcama Limiti Belirle/));
    };

    it('is one amount for the day, the week and the month', async () => {
      await openLimit();
      await type('250');
      await pressPart(button('Onayla'));
      expect(sent('set-limit')[0]?.body).toEqual({
        walletNumber: wallet().numbers.Wallet,
        cardNo: card.cardNo,
        authEcom: true,
        authMoto: true,
        authContactless: true,
        authInt: false,
        setLimit: true,
        dailyMaxAmount: 250,
        weeklyMaxAmount: 250,
        monthlyMaxAmount: 250,
        yearlyMaxAmount: 3000,
      });
      expect(stack()).toBe('Settings WalletVeskopayCardDetails');
      expect(button(/250,00 TL/)).toBeTruthy();
    });

    it('stays below what the account may hold', async () => {
      backend.faults.add({
        path: 'pay/api/v1/wallet/get-wallet-limit-info',
        status: 200,
        body: { data: { maxBalance: 5000 } },
      });
      await openLimit();
      for (const [text, message, ready] of [
        ['5000', undefined, true],
        ['5001', /5\.000,00 TL\.?$/, false],
        ['', 'Tutarı girmek zorunludur', false],
        ['100', undefined, false],
        ['0', undefined, true],
      ] as const) {
        await type(text);
        expect([text, isReady()]).toEqual([text, ready]);
        if (message) expect(screen.getAllByText(message).length).toBeGreaterThan(0);
      }
    });

    it.each<[string, Partial<Fault>, string, number]>([
      ['a refusal', REFUSED, 'Olmaz', 100],
      ['a lost answer', { loseAnswer: true }, 'Harcama limitin güncellendi.', 250],
    ])('says the truth after %s', async (_, fault, text, limit) => {
      await openLimit();
      backend.faults.add({ path: `${CARD}/set-limit`, ...fault });
      await type('250');
      await pressPart(button('Onayla'));
      expect(screen.getByText(text)).toBeTruthy();
      expect(wallet().virtualCard?.monthlyMaxAmount).toBe(limit);
      if (limit === 100) {
        expect(field().value).toBe('100');
        expect(isReady()).toBe(false);
      }
    });
  });

  it('is switched once, whoever opens it again meanwhile', async () => {
    await open();
    const letGo = backend.faults.hold(`${CARD}/set-as-passive`, { status: 200, body: {} });
    await userEvent.click(screen.getByRole('switch'));
    await act(async () => navigationRef.goBack());
    await goTo('WalletVeskopayCardDetails', { veskopayCard: item });
    await userEvent.click(await screen.findByRole('switch'));
    letGo();
    await settled();
    expect(sent('set-as-passive')).toHaveLength(1);
    expect(sent('set-as-active')).toHaveLength(0);
  });
});
