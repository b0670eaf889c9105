import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { View } from 'react-native';

import { navigationRef } from '#/services/navigation/navigationRef';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { Header } from './Header';
import { slotWeights } from './headerLook';
import type { HeaderAction, HeaderParams } from './headerParams';

const Stack = createNativeStackNavigator();
const Screen = () => <View />;

function showHeader(initialParams?: HeaderParams, props: HeaderParams = {}) {
  renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ header: () => <Header {...props} /> }}>
        <Stack.Screen name="Orders" component={Screen} initialParams={initialParams} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

// The navigation library minds functions among a route's parameters.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => jest.restoreAllMocks());

it('takes its shape from the parameters of the route, also when they change', async () => {
  const onPress = jest.fn();
  const onPressGoBack = jest.fn();
  showHeader({ title: 'Siparişlerim', onPressGoBack });
  expect(screen.getByRole('heading', { name: 'Siparişlerim' })).toBeTruthy();
  expect(screen.queryByTestId('badge')).toBeNull();

  await press('Geri');
  expect(onPressGoBack).toHaveBeenCalledTimes(1);

  const filter: HeaderAction = { source: 'filter', totalCount: 12, onPress };
  const actions = [{ ...filter, accessibilityLabel: 'Filtrele' }];
  act(() => navigationRef.setParams({ isBack: false, actions }));
  expect(screen.queryByRole('button', { name: 'Geri' })).toBeNull();
  expect(screen.getByTestId('badge').textContent).toBe('12');
  await press('Filtrele');
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('forgets the parameters of the route once it is given any property', () => {
  showHeader({ title: 'Siparişlerim', isBack: false }, { centered: true });
  expect(screen.queryByRole('heading')).toBeNull();
  expect(screen.getByRole('button', { name: 'Geri' })).toBeTruthy();
});

it('hands on what is typed into its search field', () => {
  const onSearch = jest.fn();
  showHeader({
    isSearchInput: true,
    isLogo: true,
    searchInputPlaceholder: 'Restoran ara',
    onSearch,
  });
  const field = screen.getByPlaceholderText('Restoran ara');
  expect(document.activeElement).toBe(field);
  fireEvent.change(field, { target: { value: 'köfte' } });
  expect(onSearch).toHaveBeenCalledWith('köfte');
});

const two = [{ source: 'filter' }, { source: 'search' }] as const;

it.each<[string, HeaderParams, number[]]>([
  ['a back button and two actions', { actions: [...two] }, [2, 6, 2]],
  ['the same, not centred', { actions: [...two], centered: false }, [1, 7, 2]],
  ['a back button alone', {}, [1, 8, 1]],
  ['nothing at the sides', { isBack: false }, [0, 10, 0]],
  ['a search field and two actions', { actions: [...two], isSearchInput: true }, [1, 7, 2]],
  ['an element beside the actions', { middleRight: <View /> }, [1, 1, 1]],
])('shares its width with %s', (_, params, weights) => {
  const { leftFlex, middleFlex, rightFlex } = slotWeights(params);
  expect([leftFlex, middleFlex, rightFlex]).toEqual(weights);
});
