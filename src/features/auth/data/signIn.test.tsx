import { act } from '@testing-library/react';

import { recorded } from '#/platform/recorder';
import { getItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { connectAsGuest, connectAsUser } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import { useGetConfirmEmail } from './emailConfirmation';
import {
  type ExternalLoginInfo,
  useCheckExternalLoginMutation,
  useExternalLoginPermissionQuery,
} from './externalLogin';
import { useProfileQuery } from './profile';
import { logoutMutation, usePublicTokenMutation, useRefreshTokenMutation } from './session';
import { useGenerateOtpMutation, useSaveProfileMutation, useValidateOtpMutation } from './signIn';

const MINUTE = 60_000;

/** The sign-in calls as the screens use them, for one number. */
function signIn(phoneNumber: string) {
  const { result } = renderHookWithApp(() => ({
    generate: useGenerateOtpMutation().mutateAsync,
    validate: useValidateOtpMutation().mutateAsync,
    save: useSaveProfileMutation().mutateAsync,
    checkExternal: useCheckExternalLoginMutation().mutateAsync,
  }));
  const owner = {
    countryCode: '+90',
    countryShortCode: 'TR',
    phoneNumber,
    secret: phoneNumber,
    deviceUniqueId: 'device',
  };
  const device = {
    firebaseToken: '',
    deviceModel: '',
    deviceOS: 'web' as const,
    deviceOSVersion: '',
    deviceBrand: '',
  };
  /** The answer's data, or the name of the failure. */
  const outcome = <T,>(call: () => Promise<{ data: T }>): Promise<T | string> =>
    act(() =>
      call().then(
        ({ data }) => data,
        (error) => error.response.data.message,
      ),
    );
  return {
    askForCode: () => outcome(() => result.current.generate(owner)),
    enter: (otpCode: string, externalLoginInfo?: ExternalLoginInfo) =>
      outcome(() => result.current.validate({ ...owner, ...device, otpCode, externalLoginInfo })),
    save: (validateSecretKey: string | undefined, referralCode = '') =>
      outcome(() =>
        result.current.save({
          ...device,
          firstname: 'Ada',
          lastname: 'Demir',
          telephoneNumber: `+90${phoneNumber}`,
          referralCode,
          deviceUniqueId: 'device',
          userContract: true,
          isSmsPermitted: true,
          validateSecretKey,
        }),
      ),
    checkExternal: (info: ExternalLoginInfo) => outcome(() => result.current.checkExternal(info)),
  };
}

test('a new user proves the telephone, opens an account and has a profile', async () => {
  const backend = connectAsGuest();
  const user = signIn('5550001122');
  expect(await user.askForCode()).toEqual({ maxTrySeconds: 60 });
  const entered = await user.enter('123456');
  if (typeof entered === 'string') throw new Error(entered);
  expect(entered).toMatchObject({ isUserExist: false, isWallet: false });

  expect(await user.save('guessed')).toBe('UnableToContinueTransaction');
  expect(await user.save(entered.validateSecretKey, 'NOBODY')).toBe('ReferenceUserNotFound');
  const tokens = await user.save(entered.validateSecretKey, 'MRV1');
  if (typeof tokens === 'string') throw new Error(tokens);

  setItemToStorage(StorageKeyEnum.Token, tokens.token);
  expect(await answerOf(() => useProfileQuery(true))).toMatchObject({
    uid: entered.userId,
    firstname: 'Ada',
    isSmsPermitted: true,
    isWallet: false,
  });
  expect(recorded('crashReports', 'setUser').at(-1)?.values).toEqual([
    { id: entered.userId, phoneNumber: '+905550001122', firstname: 'Ada', lastname: 'Demir' },
  ]);
  expect(backend.world.users.findByPhone('+905550001122')).toBeDefined();
});

test('a code is random, waits for the next one, ends with its time and with too many tries', async () => {
  const { world } = connectAsGuest();
  const user = signIn('5321112233');
  const sentCode = () => world.outbox.latest('+905321112233')?.match(/\d{6}/)?.[0] ?? '';

  await user.askForCode();
  expect(await user.askForCode()).toBe('RequestInWaitingTime');
  world.clock.advance(6 * MINUTE);
  expect(await user.enter(sentCode())).toBe('OtpCodeNotAvailable');

  await user.askForCode();
  const wrong = sentCode() === '000000' ? '000001' : '000000';
  for (let tries = 0; tries < 5; tries++) expect(await user.enter(wrong)).toBe('OtpCodeNotCorrect');
  expect(await user.enter(sentCode())).toBe('MaxTrialCountReached');

  world.clock.advance(MINUTE);
  await user.askForCode();
  expect(await user.enter(sentCode())).toMatchObject({ isUserExist: false });
  expect(await user.enter(sentCode())).toBe('OtpCodeNotAvailable');
});

test('a provider account opens the account that it was linked to, and only with a genuine token', async () => {
  const backend = connectAsGuest();
  const user = signIn('5554445566');
  const google = { externalLoginId: 'google-ekin', externalLoginType: 1 };
  const genuine = { ...google, externalLoginToken: 'google-ekin-token' };

  expect(await user.checkExternal(google)).toBe('TokenNotBeCompleted');
  expect(await user.checkExternal(genuine)).toEqual({ isLogin: false });
  expect(backend.sent.at(-1)).toMatchObject({
    url: 'mv/user/api/v1/user/check-external-login?externalLoginId=google-ekin&externalLoginType=1&externalLoginToken=google-ekin-token',
    body: undefined,
  });
  await user.askForCode();
  await user.enter('123456', genuine);
  expect(await user.checkExternal(genuine)).toMatchObject({ isLogin: true });
});

test('answers are stored only for who the user is when they arrive', async () => {
  const { world } = connectAsUser();
  const { result } = renderHookWithApp(() => ({
    askPublic: usePublicTokenMutation().mutateAsync,
    refresh: useRefreshTokenMutation().mutateAsync,
  }));
  const token = () => getItemFromStorage(StorageKeyEnum.Token) ?? '';
  const kind = () => world.sessions.find(token())?.kind;

  const first = token();
  await act(async () => void (await result.current.askPublic()));
  expect(token()).toBe(first);
  for (let times = 0; times < 2; times++) {
    await act(async () => void (await result.current.refresh({ firebaseToken: '' })));
  }
  expect(token()).not.toBe(first);
  expect(kind()).toBe('user');

  await logoutMutation();
  expect(kind()).toBeUndefined();
  setItemToStorage(StorageKeyEnum.IsLoggedIn, false);
  await act(async () => void (await result.current.askPublic()));
  expect(kind()).toBe('guest');
});

test('the key of an e-mail link is encoded and confirms the address', async () => {
  const { sent, world } = connectAsUser('3');
  const { result } = renderHookWithApp(useGetConfirmEmail);
  const confirm = (verifiedKey: string) => act(() => result.current.mutateAsync({ verifiedKey }));
  await confirm('x&admin=1');
  expect(sent.at(-1)?.url).toBe('mv/user/api/v1/users/confirm-email?verifiedKey=x%26admin%3D1');

  const user = world.users.find('3');
  if (!user) throw new Error('No user');
  user.email = 'umut@example.com';
  world.emailLinks.send(user);
  const key = world.outbox.latest('umut@example.com')?.split('verifiedKey=')[1] ?? '';
  expect(await confirm(key)).toMatchObject({ data: { isSuccess: true } });
  expect(user.isEmailVerified).toBe(true);
});

test('names the providers that can be used', async () => {
  const { world } = connectAsGuest();
  world.tenant.appSettings.generalSettings = { externalLoginInfo: { apple: true, google: false } };
  const { mappedExternalLogin } = await answerOf(useExternalLoginPermissionQuery);
  expect(mappedExternalLogin).toEqual({ apple: true, google: false, facebook: false });
});
