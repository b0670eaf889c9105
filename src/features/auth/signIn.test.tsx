import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { feed } from '#/platform/feed';
import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { getItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import type { ConnectedBackend } from '#test/connect';
import { goTo, screensLoaded, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const DENIZ = '5551112233';
const UMUT = '5557778899';
const NOBODY = '5550001122';

afterEach(() => {
  feed('googleAccount', undefined);
});

/** As a guest gets there: from the tabs. */
async function openSignup(params: object = {}): Promise<ConnectedBackend> {
  const backend = await openScreen('MainTab');
  await goTo('Signup', params);
  return backend;
}

const button = (name: string | RegExp) => screen.findByRole('button', { name });
const isOff = async (name: string | RegExp) =>
  (await button(name)).getAttribute('aria-disabled') === 'true';
const type = async (label: string, text: string) =>
  userEvent.type(await screen.findByLabelText(label), text);

/** The number's screen lies beneath, where there are two. */
async function sendNumber(phoneNumber: string) {
  await screensLoaded();
  const fields = screen.getAllByLabelText('Telefon Numaran*');
  await userEvent.type(fields.at(-1) as HTMLElement, phoneNumber);
  const buttons = screen.getAllByRole('button', { name: 'Devam Et' });
  await userEvent.click(buttons.at(-1) as HTMLElement);
}

async function enterCode(code: string) {
  await userEvent.click(await screen.findByLabelText(/1\/6$/));
  await userEvent.paste(code);
  await waitFor(async () => expect(await isOff('Onayla')).toBe(false));
  await press('Onayla');
}

const validations = ({ sent }: ConnectedBackend) =>
  sent.filter(({ url }) => url.endsWith('validate-otp'));

it.each([
  ['the basket', DENIZ, { isBasket: true }, 'MainTab Basket'],
  ['the wallet', DENIZ, { isWallet: true }, 'WalletOnboarding'],
  ['the wallet, without having one', UMUT, { isWallet: true }, 'Split'],
  ['anywhere else', DENIZ, {}, 'Split'],
])('leads a user back to %s', async (_, phoneNumber, params, destination) => {
  await openSignup(params);
  await sendNumber(phoneNumber);
  await enterCode('123456');
  await waitFor(() => expect(stack()).toBe(destination));
});

it('follows the link that has waited at the start for somebody signed in', async () => {
  const link = 'email-verification?verifiedKey=key';
  const { sent } = await openScreen('Split', { link }, { channel: 'Split' });
  await goTo('Signup');
  feed('googleAccount', 'google-deniz');
  await press('Google ile Giriş Yap');
  await waitFor(() => expect(stack()).toBe('Split'));
  await waitFor(() =>
    expect(sent.filter(({ url }) => url.endsWith('confirm-email?verifiedKey=key'))).toHaveLength(1),
  );
});

it('goes on with the next token where a guest’s has ended on the way', async () => {
  const { world } = await openSignup();
  // What is refused soon after a renewal is refused for another reason.
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  clock.mockImplementation(() => now + 61_000);
  world.sessions.expireAll();
  await sendNumber(DENIZ);
  await screen.findByRole('button', { name: 'Onayla' });
  clock.mockImplementation(() => now + 200_000);
  world.sessions.expireAll();
  await enterCode('123456');
  await waitFor(() => expect(stack()).toBe('Split'));
  clock.mockRestore();
});

it('refuses a wrong code, and hands in a right one once, however often it is pressed', async () => {
  const backend = await openSignup();
  await sendNumber(DENIZ);
  expect(await isOff('Onayla')).toBe(true);
  await enterCode('654321');
  await screen.findByText('Girmiş olduğunuz doğrulama kodu geçersizdir.');
  expect(stack()).toBe('MainTab Signup OTP');

  setItemToStorage(StorageKeyEnum.NotificationPermission, false);
  const letGo = backend.faults.hold('mv/user/api/v1/auth/validate-otp');
  await userEvent.click(screen.getByLabelText(/1\/6$/));
  await userEvent.clear(screen.getByLabelText(/1\/6$/));
  await enterCode('123456');
  await press('Onayla');
  letGo();
  await waitFor(() => expect(stack()).toBe('Split'));
  expect(validations(backend)).toHaveLength(2);
  await waitFor(() =>
    expect(backend.sent.map(({ body }) => body)).toContainEqual({
      permissionType: 3,
      permissionValue: 0,
    }),
  );
});

it('says that another code is needed where the answer to the right one got lost', async () => {
  const { faults } = await openSignup();
  await sendNumber(DENIZ);
  const path = 'mv/user/api/v1/auth/validate-otp';
  faults.add({ path, loseAnswer: true });
  await enterCode('123456');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  faults.add({ path, status: 400, body: { message: 'OtpCodeNotCorrect' } });
  await press('Onayla');
  await screen.findByText('Doğrulama kodunun süresi doldu. Tekrar şifre gönderebilirsin.');
});

it('goes on with the code that was sent before, and sends another at once', async () => {
  const { world } = await openSignup();
  world.oneTimeCodes.send(`+90${DENIZ}`, '');
  await sendNumber(DENIZ);
  world.clock.advance(60_000);
  await press('Tekrar Şifre Gönder');
  await waitFor(() => expect(world.oneTimeCodes.send(`+90${DENIZ}`, '')).toBe(false));
  expect(screen.getByText(/SMS ile cep telefonuna ulaşan/)).toBeTruthy();
});

it('asks somebody new for a name, opens the account and returns to the basket', async () => {
  feed('googleAccount', 'google-ada');
  const { world } = await openSignup({ isBasket: true });
  await press('Google ile Giriş Yap');
  await waitFor(() => expect(screen.getAllByLabelText('Telefon Numaran*')).toHaveLength(2));
  expect(stack()).toBe('MainTab Signup SignupExternal');
  await sendNumber(NOBODY);
  await enterCode('123456');

  await type('Adın', '  Ada   Su ');
  await type('Soyadın', 'D');
  await press('Tamam');
  await screen.findByText('Soyad en az iki karakterden oluşmalı.');
  await type('Soyadın', 'emir');
  await press('Tamam');
  await waitFor(() => expect(stack()).toBe('MainTab'));

  const user = world.users.findByPhone(`+90${NOBODY}`);
  expect(user).toMatchObject({ firstname: 'Ada Su', lastname: 'Demir', isSmsPermitted: false });
  expect(world.externalAccounts.userOf('1:google-ada')).toBe(user?.uid);
  expect(recorded('eventAnalytics', 'logEvent').map(({ values }) => values)).toContainEqual([
    'signup',
    { method: 1, invite_code: '', sms_confirmed: false, country_code: '+90' },
  ]);
});

it('asks for another code where the account was opened and nobody heard of it', async () => {
  const { world, faults } = await openSignup();
  world.oneTimeCodes.send(`+90${NOBODY}`, '');
  await sendNumber(NOBODY);
  await enterCode('123456');
  await type('Adın', 'Ada');
  await type('Soyadın', 'Demir');
  faults.add({ path: 'mv/user/api/v1/save-profile', loseAnswer: true });
  await press('Tamam');
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  await press('Tamam');
  await waitFor(() => expect(stack()).toBe('MainTab Signup OTP'));

  world.clock.advance(60_000);
  await press('Tekrar Şifre Gönder');
  await screen.findByText(/SMS ile cep telefonuna ulaşan/);
  await press('Onayla');
  await waitFor(() => expect(stack()).toBe('Split'));
});

it('leaves whoever has gone back where they are when their code has been sent', async () => {
  const { faults } = await openSignup();
  const letGo = faults.hold('mv/user/api/v1/auth/generate-otp');
  await sendNumber(DENIZ);
  act(() => navigationRef.goBack());
  letGo();
  await settled();
  expect(stack()).toBe('MainTab');
});

describe('a sign-in whose answer is late', () => {
  const EKIN = '5554445566';
  /** What Deniz, or somebody new, presses last, and the call that then takes its time. */
  const SIGN_INS: [string, string, () => Promise<void>][] = [
    [
      'code',
      'mv/user/api/v1/auth/validate-otp',
      async () => {
        await sendNumber(DENIZ);
        await enterCode('123456');
      },
    ],
    [
      'provider',
      'mv/user/api/v1/user/check-external-login',
      async () => {
        feed('googleAccount', 'google-deniz');
        await press('Google ile Giriş Yap');
      },
    ],
    [
      'new account',
      'mv/user/api/v1/save-profile',
      async () => {
        await sendNumber(NOBODY);
        await enterCode('123456');
        await type('Adın', 'Ada');
        await type('Soyadın', 'Demir');
        await press('Tamam');
      },
    ],
  ];
  const signedIn = ({ world }: ConnectedBackend) =>
    world.sessions.find(getItemFromStorage(StorageKeyEnum.Token) ?? '');

  it.each(SIGN_INS)(
    'by %s leaves people on the page that they have gone to',
    async (_, path, go) => {
      const backend = await openSignup();
      const letGo = backend.faults.hold(path);
      await go();
      act(() => navigationRef.dispatch(StackActions.popToTop()));
      letGo();
      await waitFor(() => expect(signedIn(backend)?.kind).toBe('user'));
      await settled();
      expect(stack()).toBe('MainTab');
    },
  );

  it.each(
    SIGN_INS.flatMap(([kind, path, go]) =>
      ['types a code', 'has signed in'].map((moment) => ({ kind, path, go, moment })),
    ),
  )('by $kind leaves the phone to somebody else who $moment', async ({ path, go, moment }) => {
    const backend = await openSignup();
    const letGo = backend.faults.hold(path);
    await go();
    act(() => navigationRef.dispatch(StackActions.popToTop()));
    await goTo('Signup');
    await sendNumber(EKIN);
    await screensLoaded();
    if (moment === 'types a code') {
      letGo();
      await settled();
    }
    await enterCode('123456');
    await waitFor(() => expect(signedIn(backend)).toMatchObject({ userId: '2' }));
    letGo();
    await settled();
    expect(signedIn(backend)).toMatchObject({ userId: '2' });
    expect(getItemFromStorage(StorageKeyEnum.UserId)).toBe('2');
    expect(screen.queryByText('Beklenmeyen bir hata oluştu.')).toBeNull();
  });
});

it('asks before it forgets what somebody new has typed', async () => {
  await openSignup();
  await sendNumber(NOBODY);
  await enterCode('123456');
  await type('Adın', 'Ada');

  await userEvent.keyboard('{Escape}');
  await screen.findByText('Girdiğin Bilgiler Kaybolacak!');
  expect(stack()).toBe('MainTab Signup OTP UserInfo');
  await press('Onayla');
  await waitFor(() => expect(stack()).toBe('MainTab Signup OTP'));
});

it('signs in whom a provider knows, and forgets whose number it was before', async () => {
  setItemToStorage(StorageKeyEnum.UserId, '2');
  setItemToStorage(StorageKeyEnum.PhoneNumber, '5554445566');
  const { world } = await openSignup({ isBasket: true });
  await press('Google ile Giriş Yap');
  await waitFor(() => expect(stack()).toBe('Split'));
  expect(world.sessions.find(getItemFromStorage(StorageKeyEnum.Token) ?? '')?.kind).toBe('user');
  expect(getItemFromStorage(StorageKeyEnum.UserId)).toBeNull();
  expect(getItemFromStorage(StorageKeyEnum.PhoneNumber)).toBeFalsy();
});

it.each(['Signup', 'SignupExternal'] as const)(
  'says on %s that no code was sent',
  async (route) => {
    const { faults } = await openScreen('MainTab');
    await goTo(route);
    faults.add({ path: 'mv/user/api/v1/auth/generate-otp', hangUp: true });
    await sendNumber(DENIZ);
    await screen.findByText('Beklenmeyen bir hata oluştu.');
    expect(stack()).toBe(`MainTab ${route}`);
  },
);
