import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { renderWithApp } from '#test/render';

import { Touchable } from '../Touchable/Touchable';
import { Loading } from './Loading';
import { behindVeil, raiseVeil, useVeil } from './veil';

const Stack = createNativeStackNavigator();

/** Each press begins or ends its waiting. */
function Basket() {
  const [isWaiting, setIsWaiting] = useState(false);
  useVeil(isWaiting);
  return (
    <Touchable
      accessibilityLabel="Basket"
      testID="basket"
      onPress={() => setIsWaiting(!isWaiting)}
    />
  );
}

beforeEach(() => {
  renderWithApp(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Basket" component={Basket} />
          <Stack.Screen name="Profile">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <Loading />
    </>,
  );
});

const pressBasket = () => fireEvent.click(screen.getByTestId('basket'));
const isUp = () => screen.queryByTestId('loading') !== null;

/** Work behind the veil, which ends when the test says so. */
function startWork() {
  const outcome = { finish: () => {}, fail: () => {} };
  let work = new Promise<string>((resolve, reject) => {
    outcome.finish = () => resolve('done');
    outcome.fail = () => reject(new Error('No answer'));
  });
  const begun = work;
  act(() => {
    work = behindVeil(() => begun);
  });
  return { work, outcome };
}

it('covers a screen while it waits and is in front, and no other screen', () => {
  pressBasket();
  expect(isUp()).toBe(true);

  act(() => navigationRef.navigate('Profile'));
  expect(isUp()).toBe(false);

  act(() => navigationRef.goBack());
  expect(isUp()).toBe(true);

  pressBasket();
  expect(isUp()).toBe(false);
});

it('stays for whoever still waits, and comes down after a failure', async () => {
  const { work, outcome } = startWork();
  pressBasket();
  pressBasket();
  expect(isUp()).toBe(true);

  const failure = expect(work).rejects.toThrow('No answer');
  outcome.fail();
  await act(() => failure);
  expect(isUp()).toBe(false);
});

it('leaves the next page free while work goes on', async () => {
  const { work, outcome } = startWork();
  act(() => navigationRef.setParams({}));
  expect(isUp()).toBe(true);

  act(() => navigationRef.navigate('Profile'));
  expect(isUp()).toBe(false);

  outcome.finish();
  await expect(work).resolves.toBe('done');
});

it('tells the work when people have left, also when they come back', async () => {
  let isStillHere = () => false;
  let finish = () => {};
  const done = new Promise<void>((resolve) => (finish = resolve));
  let work = done;
  act(() => {
    work = behindVeil((asked) => {
      isStillHere = asked;
      return done;
    });
  });
  expect(isStillHere()).toBe(true);

  act(() => navigationRef.navigate('Profile'));
  act(() => navigationRef.goBack());
  finish();
  await act(() => work);
  expect(isStillHere()).toBe(false);
});

it('covers no page of a new session for a call of the last one', () => {
  act(() => void raiseVeil());
  cleanup();
  render(<Loading />);
  let lower = () => {};
  act(() => void (lower = raiseVeil()));
  expect(isUp()).toBe(true);
  act(() => lower());
  expect(isUp()).toBe(false);
});
