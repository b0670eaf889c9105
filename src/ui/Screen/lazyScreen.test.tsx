import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { act, screen } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';

import { navigationRef } from '#/services/navigation/navigationRef';

import { setOnline } from '#test/phone';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { Loading } from '../Loading/Loading';
import { CustomText } from '../Text/Text';
import { lazyScreen } from './lazyScreen';

// React writes down what a boundary has caught.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const Stack = createNativeStackNavigator();

/** Opens the route above another one, as one that brings its own header. */
async function open(Route: ComponentType, above?: ReactNode) {
  renderWithApp(
    <>
      {above}
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Split">{() => null}</Stack.Screen>
          <Stack.Screen name="Basket" component={Route} />
        </Stack.Navigator>
      </NavigationContainer>
    </>,
  );
  act(() => navigationRef.navigate('Basket'));
}

const retry = async () => await press('Tekrar Dene');

it('asks again for code that could not be loaded', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('No connection'))
    .mockResolvedValue({ Basket: () => <CustomText>Sepetim</CustomText> });
  const BasketRoute = lazyScreen(load);
  await open(BasketRoute);
  await retry();
  expect(await screen.findByText('Sepetim')).toBeTruthy();
});

it('has nothing renewed for a page that has failed before people press for it', async () => {
  const ask = jest.fn().mockResolvedValue('Kiraz');
  const Answer = () => (
    <CustomText>{useQuery({ queryKey: ['fruit'], queryFn: ask }).data}</CustomText>
  );
  await open(
    lazyScreen(() => Promise.reject(new Error('A fault'))),
    <Answer />,
  );
  await screen.findByRole('button', { name: 'Tekrar Dene' });
  setOnline(false);
  setOnline(true);
  await act(async () => undefined);
  expect(ask).toHaveBeenCalledTimes(1);
});

it('leads back from a page that has failed with its header', async () => {
  await open(lazyScreen(() => Promise.reject(new Error('No connection'))));
  await press('Geri');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Split');
});

it('shows that code takes long, until it is there', async () => {
  let arrive = () => {};
  const load = () =>
    new Promise<{ Basket: () => ReactNode }>((resolve) => {
      arrive = () => resolve({ Basket: () => <CustomText>Sepetim</CustomText> });
    });
  const BasketRoute = lazyScreen(load);
  await open(BasketRoute, <Loading />);
  await screen.findByTestId('loading');
  arrive();
  await screen.findByText('Sepetim');
  expect(screen.queryByTestId('loading')).toBeNull();
});

it('tells who waits for a page that people have left it before its code was there', async () => {
  const onBackPress = jest.fn();
  await open(lazyScreen(() => new Promise(() => undefined)));
  act(() => navigationRef.setParams({ onBackPress }));
  act(() => navigationRef.goBack());
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

it('asks again for an answer that could not be drawn, also where others use it too', async () => {
  const answer = jest
    .fn()
    .mockResolvedValueOnce({})
    .mockResolvedValue({ names: ['Deniz'] });
  const useNames = () => useQuery<{ names: string[] }>({ queryKey: ['names'], queryFn: answer });
  const Names = () => <CustomText>{useNames().data?.names.join()}</CustomText>;
  const NamesRoute = lazyScreen(async () => ({ Names }));
  const Badge = () => <CustomText>{useNames().status}</CustomText>;

  await open(NamesRoute, <Badge />);
  await retry();
  expect(await screen.findByText('Deniz')).toBeTruthy();
});
