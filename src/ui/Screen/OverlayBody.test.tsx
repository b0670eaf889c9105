import { act, screen } from '@testing-library/react';

import { connectBackend } from '#test/connect';
import { openNavigator, stack } from '#test/openNavigator';
import { press } from '#test/press';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { Button } from '../Button/Button';
import { Popup } from '../Popup/Popup';
import { useScreen } from './useScreen';

beforeEach(() => connectBackend());
afterEach(() => jest.restoreAllMocks());

const openOrder = () =>
  openNavigator({
    routes: [{ name: 'Split' }, { name: 'OrderDetail', params: { orderId: '810001' } }],
  });

/** Speaks of the page beneath, and leads on from there. */
function Body() {
  const { params, navigation } = useScreen<'OrderDetail'>();
  return (
    <Button text={`Sipariş ${params.orderId}`} onPress={() => navigation.replace('Profile')} />
  );
}

it.each([
  ['sheet', (body: React.ReactNode) => CustomBottomSheet.show({ children: body })],
  ['popup', (body: React.ReactNode) => Popup.show({ children: body })],
])('lets the body of a %s use the navigator', async (_, show) => {
  await openOrder();
  act(() => show(<Body />));
  await press('Sipariş 810001');
  expect(stack()).toBe('Split Profile');
});

it('keeps a fault in a sheet to the sheet', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await openOrder();
  const Faulty = () => {
    throw new Error('No such field');
  };
  act(() => CustomBottomSheet.show({ children: <Faulty /> }));
  expect(await screen.findByRole('button', { name: 'Tekrar Dene' })).toBeTruthy();
  expect(stack()).toBe('Split OrderDetail');
});
