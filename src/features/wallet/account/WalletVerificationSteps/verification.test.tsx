import { act, screen } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { ConnectedBackend } from '#test/connect';
import { openScreen } from '#test/openScreen';
import { pressAndSettle } from '#test/press';

const route = () => navigationRef.getCurrentRoute();
const atLevel = (level: number) => ({
  user: '2',
  prepare: ({ world }: ConnectedBackend) => void Object.assign(world.wallets.open('2'), { level }),
});

it.each([
  [0, 'Orta Hesap', '0/3 adımda doğrulamanı tamamla'],
  [10, 'Başlangıç Hesabı', '1/3 adımda doğrulamanı tamamla'],
  [20, 'Orta Hesap', '2/3 adımda doğrulamanı tamamla'],
])('the account at level %i says what is missing, and leads to it', async (level, name, text) => {
  await openScreen('WalletAccount', undefined, atLevel(level));
  expect(screen.getByText(name)).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
  await pressAndSettle(/^Lütfen Hesap Doğrulaması Yapın/);
  expect(route()).toMatchObject({ name: 'WalletVerificationSteps', params: { kycStatus: level } });
});

it.each([
  [30, true],
  [40, true],
  // Nobody knows yet what this one means.
  [35, false],
])('the account at level %i is verified: %p', async (level, isVerified) => {
  await openScreen('WalletAccount', undefined, atLevel(level));
  expect(screen.queryAllByText('Doğrulanmış Hesap')).toHaveLength(isVerified ? 1 : 0);
  expect(screen.queryByText('Lütfen Hesap Doğrulaması Yapın')).toBeNull();
  expect(screen.getByText('Ücretler ve Limitler')).toBeTruthy();
});

it.each([
  [undefined, /^Cep Telefonu Doğrulama/, 'WalletVerificationSteps'],
  [10, /^Kimlik Bilgilerini Gir/, 'WalletKycForm'],
  [20, /^Veskopay Hesabına Para Gönder/, 'WalletBankList'],
  [30, undefined, 'WalletVerificationSteps'],
])('at level %p only the next step opens', async (kycStatus, next, target) => {
  await openScreen('WalletVerificationSteps', { kycStatus }, { user: '2' });
  const open = screen
    .getAllByRole('button', { name: /Doğrulama|Kimlik Bilgilerini Gir|Para Gönder/ })
    .filter((step) => step.getAttribute('aria-disabled') !== 'true');
  expect(open).toHaveLength(next ? 1 : 0);
  if (next) await pressAndSettle(next);
  expect(route()?.name).toBe(target);
});

it('a quest leads only to pages that the app has', async () => {
  await openScreen('WalletThreeStepQuest', undefined, { user: '1' });
  await pressAndSettle(/^Birikim hesabı aç/);
  expect(route()?.name).toBe('WalletThreeStepQuest');
  const done = screen.getByRole('button', { name: /^Kimliğini doğrula/ });
  expect(done.getAttribute('aria-disabled')).toBe('true');
  await pressAndSettle(/^Cüzdanına para yükle/);
  expect(route()?.name).toBe('WalletTopUp');
  await act(async () => navigationRef.goBack());
  expect(route()?.name).toBe('WalletThreeStepQuest');
});
