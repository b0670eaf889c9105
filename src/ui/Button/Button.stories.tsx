import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';

import { centred } from '#/devtools/storyWrappers';

import { Button } from './Button';
import { ButtonVariantEnum } from './buttonLooks';

const meta = {
  title: 'Button',
  component: Button,
  decorators: [centred],
  args: { variant: 'contained', text: 'Contained Button', size: 'medium', disabled: false },
  argTypes: {
    variant: { control: 'select', options: Object.keys(ButtonVariantEnum) },
    size: { control: 'select', options: ['small', 'medium', 'large'] },
    onPress: { action: 'pressed the checkbox' },
  },
} satisfies Meta<typeof Button>;

export default meta;

export const ButtonDefault: StoryObj<typeof meta> = {};

export const ButtonLooks: StoryObj<typeof meta> = {
  render: () => (
    <View style={{ gap: 12 }}>
      <Button text="Sepete Ekle" size="large" icon="cart_5" />
      <Button text="Sepete Ekle" size="large" disabled />
      <Button text="Vazgeç" variant="outlined" />
      <Button text="Vazgeç" variant="outlined" disabled />
      <Button text="Tümünü Gör" variant="text" size="small" />
      <Button text="Gel Al" color="secondary" size="small" icon="store" />
      <Button
        text="Hesabı Sil"
        color="tertiary"
        textColor="BW-jet"
        iconColor="brand-red"
        icon="trash"
      />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Button text="Adresi Değiştir" variant="outlined" style={{ flex: 1 }} />
        <Button text="Sepeti Boşalt" style={{ flex: 1 }} />
      </View>
    </View>
  ),
};
