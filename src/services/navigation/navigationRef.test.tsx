import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { clearScreenParams, navigationRef } from './navigationRef';

const Stack = createNativeStackNavigator();
const Screen = () => null;

it('does nothing while there is no navigator', () => {
  expect(() => clearScreenParams('RestaurantDetail', 'campaignProducts')).not.toThrow();
});

it('unsets one parameter of the lowest route with the name', () => {
  const params = { campaignProducts: [1], storeId: '5' };
  const routes = [
    { name: 'RestaurantDetail', params },
    { name: 'RestaurantDetail', params },
    { name: 'Split', params },
  ];
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator>
        <Stack.Screen name="RestaurantDetail" component={Screen} />
        <Stack.Screen name="Split" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => clearScreenParams('RestaurantDetail', 'campaignProducts'));

  const left = navigationRef.getRootState()?.routes.map((route) => route.params);
  expect(left).toEqual([{ storeId: '5' }, params, params]);
});
