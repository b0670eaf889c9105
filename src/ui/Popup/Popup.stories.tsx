import type { Meta, StoryObj } from '@storybook/react-native';
import { StyleSheet, View } from 'react-native';
import { action } from 'storybook/actions';

import { centred } from '#/devtools/storyWrappers';

import { Button } from '../Button/Button';
import { Popup } from './Popup';
import type { PopupOptions } from './popupOptions';

const texts: PopupOptions = {
  title: 'Sepetini boşaltmak istiyor musun?',
  description: 'Başka bir restorandan sipariş vermek için sepetindeki ürünleri silmen gerekiyor.',
};
const first: PopupOptions = { primaryButtonText: 'Devam Et', onPressPrimaryButton: Popup.hide };
const two: PopupOptions = {
  ...first,
  secondaryButtonText: 'Vazgeç',
  onPressSecondaryButton: Popup.hide,
};

const popups: { name: string; options: PopupOptions }[] = [
  { name: 'Open Popup Default', options: { ...texts, ...first } },
  { name: 'Open Popup with icon', options: { ...texts, ...two, topIcon: 'setting' } },
  {
    name: 'Open Popup three button',
    options: {
      ...texts,
      ...two,
      tertiaryButtonText: 'Daha Sonra',
      onPressTertiaryButton: Popup.hide,
    },
  },
  {
    name: 'Open Popup with input',
    options: {
      ...texts,
      ...two,
      placeholder: 'Kupon Kodu',
      onChangeText: action('typed'),
      buttonGrid: 'horizontal',
    },
  },
  {
    name: 'Open Popup with content logo',
    options: { ...texts, ...two, contentIcon: 'masterpass_logo', buttonGrid: 'horizontal' },
  },
  {
    name: 'Open Popup with location logo',
    options: {
      ...texts,
      ...two,
      topIcon: 'location_permission',
      hasIconColor: false,
      buttonGrid: 'horizontal',
    },
  },
];

const Buttons = () => (
  <View style={styles.buttons}>
    <Popup />
    {popups.map(({ name, options }, index) => (
      <Button
        key={name}
        text={name}
        variant={index < 4 ? 'outlined' : 'contained'}
        onPress={() => Popup.show(options)}
      />
    ))}
  </View>
);

const meta = {
  title: 'Popup',
  component: Popup,
  decorators: [centred],
  render: Buttons,
} satisfies Meta<typeof Popup>;

export default meta;

export const Default: StoryObj<typeof meta> = {};

const styles = StyleSheet.create({ buttons: { gap: 12 } });
