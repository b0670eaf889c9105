import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const isOff = (name: string | RegExp) => button(name).getAttribute('aria-disabled') === 'true';

async function type(label: string, text: string) {
  await userEvent.clear(field(label));
  await userEvent.type(field(label), text);
}

const PROFILE = 'mv/user/api/v1/users';

it('saves what was changed, and leaves nothing to save', async () => {
  const { sent } = await openScreen('UserInformation', {}, { user: '1' });
  expect(isOff('Kaydet')).toBe(true);
  await type('Ad', 'Ada');
  await press('Kaydet');

  expect(await screen.findByText('Değişiklikler Kaydedildi')).toBeTruthy();
  const [update] = sent.filter(({ method }) => method === 'PUT');
  expect(Object.entries(update?.body ?? {})).toEqual([
    ['firstname', 'Ada'],
    ['lastname', 'Yılmaz'],
    ['email', 'deniz@example.com'],
    // As it was stored.
    ['birthDate', '1994-05-03T00:00:00.000Z'],
    ['gender', 2],
    ['teamId', 2],
  ]);
  expect(sent.filter(({ url }) => url.endsWith('resend-email'))).toEqual([]);
  await waitFor(() => expect(isOff('Kaydet')).toBe(true));
});

it.each([
  ['is slow', { answerDelay: 5000 }],
  ['gets lost at first', { loseAnswer: true }],
  ['takes longer than most', { answerDelay: 6000 }],
])('keeps what was changed on another phone when the answer that tells it %s', async (_, fault) => {
  const { faults, world } = await openScreen('UserInformation', {}, { user: '1' });
  Object.assign(world.users.find('1') ?? {}, { lastname: 'Demir' });
  await type('Ad', 'Ada');
  faults.add({ path: PROFILE, ...fault });
  jest.useFakeTimers({ advanceTimers: true });
  await press('Kaydet');
  await act(() => jest.advanceTimersByTimeAsync(6000));
  jest.useRealTimers();
  expect(await screen.findByText('Değişiklikler Kaydedildi')).toBeTruthy();
  expect(world.users.find('1')).toMatchObject({ firstname: 'Ada', lastname: 'Demir' });
});

it('saves what was changed when nobody tells what another phone has changed', async () => {
  const { faults, world } = await openScreen('UserInformation', {}, { user: '1' });
  await type('Ad', 'Ada');
  faults.add({ path: PROFILE, answerDelay: 20_000 });
  jest.useFakeTimers({ advanceTimers: true });
  await press('Kaydet');
  await act(() => jest.advanceTimersByTimeAsync(8000));
  jest.useRealTimers();
  expect(await screen.findByText('Değişiklikler Kaydedildi')).toBeTruthy();
  expect(world.users.find('1')).toMatchObject({ firstname: 'Ada', lastname: 'Yılmaz' });
});

it('saves nothing for who has left before it could', async () => {
  const { faults, sent } = await openScreen('Settings', {}, { user: '1' });
  await goTo('UserInformation');
  await settled();
  await type('Ad', 'Ada');
  const letGo = faults.hold(PROFILE);
  await press('Kaydet');
  act(() => navigationRef.goBack());
  letGo();
  await settled();
  expect(sent.filter(({ method }) => method === 'PUT')).toEqual([]);
});

it('sends no message to an address that another phone has changed', async () => {
  const { sent, world } = await openScreen('UserInformation', {}, { user: '1' });
  Object.assign(world.users.find('1') ?? {}, { email: 'ada@example.com', isEmailVerified: true });
  await type('Ad', 'Ada');
  await press('Kaydet');
  expect(await screen.findByText('Değişiklikler Kaydedildi')).toBeTruthy();
  expect(world.users.find('1')).toMatchObject({ firstname: 'Ada', email: 'ada@example.com' });
  expect(sent.filter(({ url }) => url.endsWith('resend-email'))).toEqual([]);
});

it('sends a message to a new address, and another one only after a while', async () => {
  const { world } = await openScreen('UserInformation', {}, { user: '3' });
  await type('E-mail', 'umut@example.com');
  await press('Kaydet');
  expect(await screen.findByText('E-mail Doğrulaması Gönderdik')).toBeTruthy();
  expect(world.users.find('3')?.email).toBe('umut@example.com');

  await press('Tamam');
  expect(isOff('Tekrar Gönder')).toBe(true);
  await type('Ad', 'Umu');
  await press('Tekrar Gönder');
  expect(await screen.findByRole('button', { name: /^Tekrar Gönder 0[45]:/ })).toBeTruthy();
  expect(isOff(/^Tekrar Gönder/)).toBe(true);
});

it('sends a message to a new address that an earlier press has saved unheard', async () => {
  const { faults } = await openScreen('UserInformation', {}, { user: '3' });
  await type('E-mail', 'umut@example.com');
  // The profile is read, written and read again.
  for (const fault of [{}, { loseAnswer: true }, { status: 500, times: 3 }]) {
    faults.add({ path: PROFILE, ...fault });
  }
  await press('Kaydet');
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  faults.clear();
  await press('Kaydet');
  expect(await screen.findByText('E-mail Doğrulaması Gönderdik')).toBeTruthy();
});

it('lets people ask again at once for a message that did not go out', async () => {
  const { faults } = await openScreen('UserInformation', {}, { user: '3' });
  faults.add({ path: `${PROFILE}/resend-email`, status: 500, times: 1 });
  await type('E-mail', 'umut@example.com');
  await press('Kaydet');
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  await press('E-mail Adresini Doğrula');
  expect(await screen.findByText('E-mail Doğrulaması Gönderdik')).toBeTruthy();
});

// The profile is read before it is written.
it.each([
  ['a refusal in words', [{}, { status: 400, body: { message: 'Bu adres dolu.' } }], /^Bu adres/],
  ['a lost request', [{}, { hangUp: true }], /^Beklenmeyen/],
  ['a silence', [{ hangUp: true, times: 3 }], /^Beklenmeyen/],
])('keeps what was typed after %s', async (_, calls, text) => {
  const { faults, world } = await openScreen('UserInformation', {}, { user: '1' });
  await type('Ad', 'Ada');
  for (const fault of calls) faults.add({ path: PROFILE, ...fault });
  await press('Kaydet');
  expect(await screen.findByText(text)).toBeTruthy();
  expect(field('Ad').value).toBe('Ada');
  expect(world.users.find('1')?.firstname).toBe('Deniz');
  await waitFor(() => expect(isOff('Kaydet')).toBe(false));
});

it('looks whether the data is saved when the answer gets lost', async () => {
  const { faults, sent } = await openScreen('UserInformation', {}, { user: '3' });
  await type('E-mail', 'umut@example.com');
  faults.add({ path: PROFILE });
  faults.add({ path: PROFILE, loseAnswer: true });
  await press('Kaydet');
  expect(await screen.findByText('E-mail Doğrulaması Gönderdik')).toBeTruthy();
  expect(screen.queryByText('Beklenmeyen bir hata oluştu.')).toBeNull();
  expect(sent.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  await waitFor(() => expect(isOff('Kaydet')).toBe(true));
});
