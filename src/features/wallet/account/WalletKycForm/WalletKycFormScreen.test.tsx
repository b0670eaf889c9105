import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { ConnectedBackend } from '#test/connect';
import { stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const SUBMIT = 'pay/api/v1/account/submit-kyc';
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const save = () => screen.getByRole('button', { name: 'Kaydet' });
const isOff = () => save().getAttribute('aria-disabled') === 'true';

const prepare = (backend: ConnectedBackend) =>
  void turn(backend, 'wallet', { userId: '3', level: 10 });

async function fill() {
  await userEvent.type(field('T.C. Kimlik Numaran'), '12345678901');
  await press(/^Doğum Tarihin/);
  for (const [column, title] of [
    ['Gün', '03'],
    ['Ay', 'Mayıs'],
    ['Yıl', '1990'],
  ] as const) {
    const wheel = within(await screen.findByRole('radiogroup', { name: column }));
    await userEvent.click(wheel.getByRole('radio', { name: title }));
  }
  await press('Onayla');
  await waitFor(() => expect(isOff()).toBe(false));
}

it('takes who somebody is, also after a refusal', async () => {
  const { faults, sent } = await openScreen('WalletKycForm', {}, { user: '3', prepare });
  expect(field('Adın').value).toBe('Umut');
  expect(isOff()).toBe(true);
  await fill();

  const reason = { data: { message: 'Kimlik bilgilerin doğrulanamadı.' } };
  faults.add({ path: SUBMIT, status: 400, body: reason, times: 1 });
  await userEvent.click(save());
  expect(await screen.findByText('Kimlik bilgilerin doğrulanamadı.')).toBeTruthy();
  await userEvent.click(save());
  await waitFor(() => expect(stack()).toBe('WalletMainTab'));
  const bodies = sent.filter(({ url }) => url === SUBMIT).map(({ body }) => body);
  const identity = { nationalId: '12345678901', birthYear: 1990, birthMonth: 5, birthDay: 3 };
  expect(bodies).toEqual([expect.objectContaining(identity), expect.objectContaining(identity)]);
});

it('goes on to what it was asked for, although the answer got lost, and leaves no form behind', async () => {
  const steps = { kycStatus: 10, onPressNavigate: () => navigationRef.navigate('WalletBankList') };
  const { faults } = await openScreen('WalletVerificationSteps', steps, { user: '3', prepare });
  await press(/^Kimlik Bilgilerini Gir/);
  await settled();
  await fill();
  faults.add({ path: SUBMIT, loseAnswer: true });
  await userEvent.click(save());
  await waitFor(() => expect(stack()).toBe('WalletVerificationSteps WalletBankList'));
});

it('shows a foreign number with its own country', async () => {
  await openScreen('WalletKycForm', {}, { user: '4' });
  expect(screen.getByText(/\+49/)).toBeTruthy();
  expect(field('Telefon Numaran').value).toBe('15123456789');
});

it('shows what was accepted, and lets nobody change it', async () => {
  await openScreen('WalletKycForm', {}, { user: '1' });
  const day = screen.getByRole('button', { name: 'Doğum Tarihin, 03/05/1994' });
  expect(day.getAttribute('aria-disabled')).toBe('true');
  expect(field('Adın').readOnly || field('Adın').disabled).toBe(true);
  expect(isOff()).toBe(true);
});
