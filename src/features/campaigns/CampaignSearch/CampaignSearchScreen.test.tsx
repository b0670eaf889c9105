import { act, fireEvent, screen } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

it('finds what a link asks for, remembers it for the next visit, and says so when there is nothing', async () => {
  const { faults } = await openScreen('HelpCenter', {}, { user: '1' });
  // The text is in the history by the time that this is read.
  faults.add({ path: 'mv/merchant/api/v1/usersearchhistory/getAll', delay: 200 });
  await goTo('CampaignSearch', { searchTerm: 'pizza' });
  await settled();
  expect(screen.getByText('Pizzada 60 TL İndirim')).toBeTruthy();
  expect(screen.getByText('Araman için “1” sonuç bulundu')).toBeTruthy();

  const field = screen.getByPlaceholderText('Kampanya Ara');
  fireEvent.change(field, { target: { value: 'yok böyle' } });
  expect(await screen.findByText(/"yok böyle" araman için sonuç bulunamadı/)).toBeTruthy();
  fireEvent.change(field, { target: { value: '' } });
  await settled();
  expect(screen.queryByRole('button', { name: 'pizza' })).toBeNull();

  act(() => navigationRef.goBack());
  await goTo('CampaignSearch');
  await press('pizza');
  expect(await screen.findByText('Pizzada 60 TL İndirim')).toBeTruthy();
});
