import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { centred } from '#/devtools/storyWrappers';
import { currentMerchant, useGetMerchant } from '#/services/channel/merchant';

import { CustomText } from '../Text/Text';
import { ToggleSwitch } from '../ToggleSwitch/ToggleSwitch';
import { type ColorName, colors } from './colors';
import { ThemeProvider } from './ThemeProvider';

const meta = { title: 'Theme', component: ThemeProvider } satisfies Meta<typeof ThemeProvider>;

export default meta;
type Story = StoryObj<typeof meta>;

/** The channel that is chosen here also gives all other stories their look. */
export const Channel: Story = {
  decorators: [centred],
  render: function Render() {
    const merchant = useGetMerchant();
    return (
      <ToggleSwitch
        type="segmentControl"
        checked={merchant === 'Pickup'}
        onToggle={(isPickup) => currentMerchant.write(isPickup ? 'Pickup' : 'Delivery')}
        leftText="Dorvel"
        leftIcon="on_the_way"
        rightText="Pikaro"
        rightIcon="food"
        opposite
      />
    );
  },
};

export const Palette: Story = {
  render: () => (
    <ScrollView contentContainerStyle={styles.palette}>
      {(Object.keys(colors) as ColorName[]).map((name) => (
        <View key={name} style={styles.color}>
          <View style={[styles.swatch, { backgroundColor: colors[name] }]} />
          <CustomText typography="Caption2" color="BW-stone">
            {name}
          </CustomText>
        </View>
      ))}
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  palette: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, padding: 12 },
  color: { width: '33.3%', alignItems: 'center', gap: 4 },
  swatch: {
    width: 96,
    height: 36,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors['BW-disable'],
  },
});
