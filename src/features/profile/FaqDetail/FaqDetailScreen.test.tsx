import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

const open = () =>
  screen.getAllByRole('button', { expanded: true }).map(({ textContent }) => textContent);

it('opens one answer at a time, and searches questions and answers', async () => {
  await openScreen('FaqDetail', { title: 'Siparişlerim' }, { user: '1' });
  await press('Siparişimi nasıl takip ederim?');
  await press('Siparişimi iptal edebilir miyim?');
  expect(open()).toEqual([expect.stringMatching(/^Siparişimi iptal edebilir miyim\?İleri/)]);

  await press('Ara');
  await userEvent.type(screen.getByPlaceholderText('Ara'), 'kurye');
  expect(screen.getByText('Siparişimi nasıl takip ederim?')).toBeTruthy();
  expect(screen.queryByText('Siparişimi iptal edebilir miyim?')).toBeNull();

  await userEvent.type(screen.getByPlaceholderText('Ara'), ' yok');
  expect(screen.getByText('Sonuç Bulunamadı!')).toBeTruthy();
});

it('lets people try again when the questions could not be loaded', async () => {
  await openScreen(
    'FaqDetail',
    { title: 'Siparişlerim' },
    { user: '1', prepare: ({ faults }) => faults.add({ path: 'mv/user/api/v1/faq', status: 500 }) },
  );
  await press('Tekrar Dene');
  expect(await screen.findByText('Siparişimi nasıl takip ederim?')).toBeTruthy();
});
