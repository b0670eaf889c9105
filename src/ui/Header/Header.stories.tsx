import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';

import { showInAlert } from '#/platform/systemAlert';

import { ToggleSwitch } from '../ToggleSwitch/ToggleSwitch';
import { Header } from './Header';

const Stack = createNativeStackNavigator();
const EmptyScreen = () => <View />;

/** A header stands above a screen of a navigator. */
const OneScreen = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ header: () => children }}>
      <Stack.Screen name="header" component={EmptyScreen} />
    </Stack.Navigator>
  </NavigationContainer>
);

const alerts = (name: string) => () => showInAlert(name);

function DeliveryMode() {
  const [checked, setChecked] = useState(true);
  return (
    <ToggleSwitch
      type="segmentControl"
      checked={checked}
      onToggle={setChecked}
      leftText="Adresime Gelsin"
      rightText="Dışarıdayım"
      leftIcon="home"
      rightIcon="sun_fog"
    />
  );
}

const meta = {
  title: 'Header V2',
  component: Header,
  decorators: [
    (Story) => (
      <OneScreen>
        <Story />
      </OneScreen>
    ),
  ],
  argTypes: { onSearch: { action: 'typed' } },
} satisfies Meta<typeof Header>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Sample: Story = {
  args: {
    isDefaultHeader: true,
    title: 'Restoranlar',
    centered: true,
    isBack: false,
    isLogo: false,
    searchInputPlaceholder: 'Restoran ara',
    onPressBottomSearch: alerts('search'),
    bottomMiddle: <DeliveryMode />,
    actions: [
      { source: 'filter', onPress: alerts('filter') },
      { source: 'caret_down', onPress: alerts('caret_down') },
    ],
    bottomLeftActions: [{ source: 'refresh', onPress: alerts('refresh') }],
    bottomRightActions: [{ source: 'filter', onPress: alerts('filter') }],
  },
};

export const Coloured: Story = {
  args: {
    isDefaultHeader: false,
    title: 'Siparişlerim',
    backIconBadgeCount: 3,
    actions: [{ source: 'cart_5', totalCount: 12, onPress: alerts('cart_5') }],
    isBottomSearch: true,
    bottomSearchText: 'Restoran, mutfak veya ürün ara',
  },
};

export const Search: Story = {
  args: { isSearchInput: true, searchInputPlaceholder: 'Restoran ara', searchInputText: 'Köfte' },
};
