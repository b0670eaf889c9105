import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { currentRouteName } from '#/services/navigation/navigationRef';

import { openScreen, turn } from '../../../../test/openScreen';

const SUBMIT = 'pay/api/v1/account/submit-kyc';
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const save = () => screen.getByRole('button', { name: 'Kaydet' });
const isOff = () => save().getAttribute('aria-disabled') === 'true';

it('takes who somebody is, once, and never offers the filled form again', async () => {
  const prepare = (backend: Parameters<typeof turn>[0]) =>
    void turn(backend, 'wallet', { userId: '3', level: 10 });
  const { faults, sent } = await openScreen('WalletKycForm', {}, { user: '3', prepare });
  expect(field('Adın').value).toBe('Umut');
  expect(isOff()).toBe(true);

  await userEvent.type(field('T.C. Kimlik Numaran'), '12345678901');
  await userEvent.click(screen.getByRole('button', { name: /^Doğum Tarihin/ }));
  for (const [column, title] of [
    ['Gün', '03'],
    ['Ay', 'Mayıs'],
    ['Yıl', '1990'],
  ] as const) {
    const wheel = within(await screen.findByRole('radiogroup', { name: column }));
    await userEvent.click(wheel.getByRole('radio', { name: title }));
  }
  await userEvent.click(screen.getByRole('button', { name: 'Onayla' }));
  await waitFor(() => expect(isOff()).toBe(false));

  const reason = { data: { message: 'Kimlik bilgilerin doğrulanamadı.' } };
  faults.add({ path: SUBMIT, status: 400, body: reason, times: 1 });
  await userEvent.click(save());
  expect(await screen.findByText('Kimlik bilgilerin doğrulanamadı.')).toBeTruthy();
  await userEvent.click(save());
  await waitFor(() => expect(currentRouteName()).toBe('WalletHome'));
  const bodies = sent.filter(({ url }) => url === SUBMIT).map(({ body }) => body);
  const identity = { nationalId: '12345678901', birthYear: 1990, birthMonth: 5, birthDay: 3 };
  expect(bodies).toEqual([expect.objectContaining(identity), expect.objectContaining(identity)]);
});
