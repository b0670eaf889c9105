import { fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';

it('finds what a link asks for, remembers it, and says so when there is nothing', async () => {
  await openScreen('CampaignSearch', { searchTerm: 'pizza' }, { user: '1' });
  expect(screen.getByText('Pizzada 60 TL İndirim')).toBeTruthy();
  expect(screen.getByText('Araman için “1” sonuç bulundu')).toBeTruthy();

  const field = screen.getByPlaceholderText('Kampanya Ara');
  fireEvent.change(field, { target: { value: 'yok böyle' } });
  expect(await screen.findByText(/"yok böyle" araman için sonuç bulunamadı/)).toBeTruthy();
  fireEvent.change(field, { target: { value: '' } });
  await userEvent.click(await screen.findByRole('button', { name: 'pizza' }));
  expect(await screen.findByText('Pizzada 60 TL İndirim')).toBeTruthy();
});
