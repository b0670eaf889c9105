import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { connectAsGuest, connectAsUser } from '#test/connect';
import { standAt } from '#test/phone';
import { KIZILAY } from '#test/places';
import { renderWithApp } from '#test/render';

import { readPickupAddress } from '../data/pickupAddress';
import { Address } from './Address';

const Stack = createNativeStackNavigator();

function Header({ isLoggedIn }: { isLoggedIn: boolean }) {
  return (
    <AuthContext value={{ ...useAuthContext(), isLoggedIn }}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home">
            {() => <Address addressHeader="Adres" title="Dorvel" fromScreen="Delivery" />}
          </Stack.Screen>
          <Stack.Screen name="SelectAddressFromMap">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <CustomBottomSheet />
    </AuthContext>
  );
}

async function openHeader(merchant: Merchant, isLoggedIn = false) {
  if (isLoggedIn) connectAsUser();
  else connectAsGuest();
  currentMerchant.write(merchant);
  renderWithApp(<Header isLoggedIn={isLoggedIn} />);
  await act(async () => undefined);
}

const pressAdd = () => act(async () => void fireEvent.click(screen.getByText('Adres Ekle')));
const inFront = () => navigationRef.getCurrentRoute();

afterEach(() => jest.restoreAllMocks());

it.each<[string, Merchant, boolean, string]>([
  ['a guest', 'Delivery', false, 'SelectAddressFromMap'],
  ['a user who collects the order, without permission', 'Pickup', true, 'SelectAddressFromMap'],
])('lets %s choose a place', async (_, merchant, isLoggedIn, route) => {
  standAt(undefined, 'denied');
  await openHeader(merchant, isLoggedIn);
  await pressAdd();
  await waitFor(() => expect(inFront()?.name).toBe(route));
});

it('has people say where they are when the phone can’t find out for take-away', async () => {
  standAt(KIZILAY);
  await openHeader('Pickup');
  standAt(undefined);
  await pressAdd();
  await waitFor(() => expect(inFront()?.name).toBe('SelectAddressFromMap'));
});

it('opens the list of addresses for a user', async () => {
  standAt(KIZILAY);
  await openHeader('Delivery', true);
  await pressAdd();
  expect(await screen.findByText('Yeni Adres Ekle')).toBeTruthy();
  expect(inFront()?.name).toBe('Home');
});

it('looks for take-away where the phone is, once for several presses', async () => {
  standAt(KIZILAY);
  await openHeader('Pickup');
  // However long the test takes, the second press follows at once.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await pressAdd();
  await waitFor(() => expect(readPickupAddress()?.neighbourhood).toBe('Kızılay'));

  standAt({ latitude: 39.9062, longitude: 32.8606 });
  await pressAdd();
  expect(readPickupAddress()?.neighbourhood).toBe('Kızılay');
  expect(inFront()?.name).toBe('Home');
});
