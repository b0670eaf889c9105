import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { colors } from '#/ui/theme/colors';

import { Address } from './Address';

const Stack = createNativeStackNavigator();
const EmptyScreen = () => <View />;

/** The button stands in the middle of a coloured header, which gives it all the room that the icons leave. */
const InHeader = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <Stack.Navigator
      screenOptions={{
        header: () => (
          <View style={styles.header}>
            <View style={styles.side}>
              <Icon source="alt_arrow_left" color="BW-white" />
            </View>
            <View style={styles.middle}>{children}</View>
            <View style={[styles.side, styles.icons]}>
              <Icon source="heart_outline" color="BW-white" />
              <Icon source="user_circle" color="BW-white" />
            </View>
          </View>
        ),
      }}
    >
      <Stack.Screen name="Home" component={EmptyScreen} />
    </Stack.Navigator>
  </NavigationContainer>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingHorizontal: 16,
    backgroundColor: colors['brand-red'],
  },
  side: { flex: 1, minWidth: 60 },
  middle: { flexShrink: 1 },
  icons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
});

const meta = {
  title: 'Address',
  component: Address,
  decorators: [
    (Story) => (
      <InHeader>
        <Story />
      </InHeader>
    ),
  ],
  args: { addressHeader: 'Ev', addressTitle: 'Kızılay' },
} satisfies Meta<typeof Address>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Saved: Story = {};

export const LongName: Story = {
  args: { addressHeader: 'Anneannemin yazlığı', addressTitle: 'Yukarı Bahçelievler' },
};

export const TakeAway: Story = { args: { addressHeader: 'Adres', isRefresh: true } };

export const Unknown: Story = { args: { addressHeader: 'Adres', addressTitle: undefined } };
