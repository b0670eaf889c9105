import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { Fault } from '#backend/core/faults';
import { giveInstruction } from '#test/books';
import type { ConnectedBackend } from '#test/connect';
import { stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press, pressAndSettle } from '#test/press';
import { settled } from '#test/render';

const CALL = 'pay/api/v1/automatic-topup';
const REFUSED = { status: 400, body: { data: { message: 'Olmaz' } } };
const PAGE = 'WalletAutomaticInstruction';
const FORM = `${PAGE} WalletCreateAutomaticInstruction`;

let backend: ConnectedBackend;
const wallet = () => backend.world.wallets.open('1');
const sent = (name: string) => backend.sent.filter(({ url }) => url.startsWith(`${CALL}/${name}`));
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const fields = () => screen.getAllByLabelText<HTMLInputElement>('Tutar Belirle');
const type = async (...amounts: string[]) => {
  for (const [index, amount] of amounts.entries()) {
    const field = fields()[index] as HTMLInputElement;
    await userEvent.clear(field);
    if (amount) await userEvent.type(field, amount);
  }
};
const isReady = () => button('Onayla').getAttribute('aria-disabled') !== 'true';

const open = async (prepare?: () => void) => {
  backend = await openScreen(PAGE, undefined, {
    user: '1',
    prepare: (connected) => {
      backend = connected;
      const [card] = wallet().cards;
      if (!card) throw new Error('No card');
      wallet().cards.push({ ...card, id: 77, cardToken: 'second', cardNumber: '5555********9999' });
      prepare?.();
    },
  });
};
const withInstruction = () => giveInstruction(backend.world);

it('makes an instruction with the card that people choose', async () => {
  await open();
  await pressAndSettle(/Otomatik Talimat Oluştur/);
  await type('100', '250');
  await pressAndSettle(/9999/);
  await press(/1111/, 'radio');
  await pressAndSettle('Seçimi Uygula');
  await pressAndSettle('Onayla');

  const [card] = wallet().cards;
  expect(sent('create').map(({ body }) => body)).toEqual([
    {
      cardToken: card?.cardToken,
      minimumBalance: 100,
      topupAmount: 250,
      customerName: card?.customerName,
      customerEmail: card?.customerEmail,
      customerPhone: card?.customerPhone,
      walletNumber: wallet().numbers.Wallet,
    },
  ]);
  expect(stack()).toBe(PAGE);
  expect(screen.getByText('100,00 TL altında 250,00 TL yükle')).toBeTruthy();
});

it('changes an instruction, and then deletes it', async () => {
  await open(withInstruction);
  await pressAndSettle('Düzenle / Sil');
  expect(button(/1111/)).toBeTruthy();
  expect(fields().map(({ value }) => value)).toEqual(['50', '200']);
  await type('60');
  // Whoever goes back meanwhile finds the change, too.
  const letGo = backend.faults.hold(`${CALL}/update`);
  await userEvent.click(button('Onayla'));
  await act(async () => navigationRef.goBack());
  letGo();
  expect(await screen.findByText('60,00 TL altında 200,00 TL yükle')).toBeTruthy();

  await pressAndSettle('Düzenle / Sil');
  await pressAndSettle('Sil');
  await pressAndSettle('Devam Et');
  expect(wallet().instruction).toBeUndefined();
  expect(stack()).toBe(PAGE);
  expect(screen.getByText('Kayıtlı Otomatik Talimat Bulunamadı!')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('Devam Et')).toBeNull());
});

it.each<[string, Partial<Fault>, string | undefined]>([
  ['refusal', REFUSED, 'Olmaz'],
  ['lost request', { hangUp: true }, 'Hata'],
  ['lost answer', { loseAnswer: true }, undefined],
])('tells the truth after a %s', async (_, fault, text) => {
  await open();
  await pressAndSettle(/Otomatik Talimat Oluştur/);
  await type('100', '250');
  backend.faults.add({ path: `${CALL}/create`, ...fault });
  await pressAndSettle('Onayla');
  expect(stack()).toBe(text ? FORM : PAGE);
  if (text) {
    expect(screen.getByText(text)).toBeTruthy();
    expect(fields().map(({ value }) => value)).toEqual(['100', '250']);
  }

  if (text) {
    withInstruction();
    await act(async () => navigationRef.goBack());
    await settled();
  }
  await pressAndSettle('Düzenle / Sil');
  backend.faults.add({ path: `${CALL}/delete`, ...fault });
  await pressAndSettle('Sil');
  await pressAndSettle('Devam Et');
  expect(stack()).toBe(text ? FORM : PAGE);
  expect(wallet().instruction === undefined).toBe(!text);
  // The popup would lie above the reason.
  await waitFor(() => expect(screen.queryByText('Devam Et')).toBeNull());
});

it('says that it could not look, not that there is none', async () => {
  await open(() => backend.faults.add({ path: `${CALL}/list`, status: 500 }));
  expect(screen.queryByText('Kayıtlı Otomatik Talimat Bulunamadı!')).toBeNull();
  await pressAndSettle('Tekrar Dene');
  expect(screen.getByText('Kayıtlı Otomatik Talimat Bulunamadı!')).toBeTruthy();
});

it('makes the first instruction also where the list is no list, but none for no wallet', async () => {
  await open(() => {
    backend.faults.add({ path: `${CALL}/list`, status: 200, body: {} });
    backend.faults.add({ path: 'pay/api/v1/wallet/get-wallet-list', status: 500 });
  });
  await pressAndSettle(/Otomatik Talimat Oluştur/);
  expect(screen.queryByRole('button', { name: 'Onayla' })).toBeNull();
  await pressAndSettle('Tekrar Dene');
  expect(isReady()).toBe(true);
});

it('takes whole lira, and nothing without a card', async () => {
  await open();
  await pressAndSettle(/Otomatik Talimat Oluştur/);
  expect(isReady()).toBe(true);
  for (const [text, message] of [
    ['-5', "Tutar 0 TL'den az olamaz"],
    ['12,5', 'Lütfen sadece rakam giriniz.'],
    ['', 'Tutarı girmek zorunludur'],
  ] as const) {
    await type(text);
    expect(screen.getByText(message)).toBeTruthy();
    expect(isReady()).toBe(false);
  }
});

it('asks for a card where none is saved', async () => {
  await open(() => void (wallet().cards = []));
  await pressAndSettle(/Otomatik Talimat Oluştur/);
  expect(button('Ödeme Yöntemi Seç')).toBeTruthy();
  expect(isReady()).toBe(false);
});
