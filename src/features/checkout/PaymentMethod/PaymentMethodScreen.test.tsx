import { act, screen } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { openScreen } from '#test/openScreen';

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const isVeiled = () => screen.queryByTestId('loading') !== null;

test('nobody waits long for their cards, and none that come late lie beneath a finger at once', async () => {
  const { faults } = await openScreen('Basket', {}, { user: '1', basket: true });
  const letGo = faults.hold('pay/api/v1/credit-card/list');
  jest.useFakeTimers();
  act(() => navigationRef.navigate('PaymentMethod', {}));
  // The screen has to load first.
  await pass(1);
  await pass(4500);
  expect(isVeiled()).toBe(true);
  await pass(1000);
  expect(isVeiled()).toBe(false);

  letGo();
  await pass(100);
  screen.getByText(/Maaş kartım/);
  expect(isVeiled()).toBe(true);
  await pass(600);
  expect(isVeiled()).toBe(false);
});
