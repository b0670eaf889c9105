import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

import { readPaymentConfig } from '../data/paymentChoice';

const NOTES = ['Kapıdaki güvenliğe bırakın.', 'Acı sos olmasın.'];

const openNotes = () =>
  openScreen('Checkout', undefined, {
    user: '1',
    basket: true,
    prepare: ({ world }) => NOTES.forEach((note) => world.orderNotes.add('1', note)),
  });
const field = () => screen.getByRole('textbox', { name: 'Sipariş Notu' });
const button = (name: string) => screen.findByRole('button', { name });

test('a new note is offered for keeping, and has 250 characters at most', async () => {
  await openNotes();
  const box = () => screen.queryByRole('checkbox', { name: 'Kayıtlı notlarıma ekle' });
  expect(box()).toBeNull();
  await userEvent.click(field());
  await userEvent.paste('a'.repeat(251));
  expect(readPaymentConfig().orderNote.note).toHaveLength(250);
  expect(box()?.getAttribute('aria-checked')).toBe('true');
});

test('a kept note can be taken, and deleted: its text stays in the order', async () => {
  const { world, faults } = await openNotes();
  await press('Kayıtlı Notlarım');
  expect((await button('Seç')).getAttribute('aria-disabled')).toBe('true');
  await userEvent.click(await screen.findByRole('radio', { name: NOTES[1] }));
  expect(readPaymentConfig().orderNote).toMatchObject({ note: NOTES[1], isCheckbox: false });

  faults.add({ path: 'mv/merchant/api/v1/user-order-note', status: 500 });
  await press('Sil');
  await screen.findByText('Beklenmeyen bir hata oluştu. Lütfen tekrar deneyin.');
  await press('Sil');
  await screen.findByText('Sipariş notu başarıyla silindi.');
  await waitFor(() => expect(screen.queryByRole('radio', { name: NOTES[0] })).toBeNull());
  expect(world.orderNotes.of('1').map(({ note }) => note)).not.toContain(NOTES[1]);
  expect(field()).toHaveProperty('value', NOTES[1]);
});
