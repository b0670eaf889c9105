import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Icon } from '../Icon/Icon';
import { Input } from './Input';

const meta = {
  title: 'Input',
  component: Input,
  decorators: [centred],
  args: { viewStyle: { alignSelf: 'stretch' } },
  argTypes: { onChangeText: { action: 'typed' } },
} satisfies Meta<typeof Input>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Basic: Story = {
  name: 'Basic Input with Label',
  args: { label: 'Kullanıcı Adı', isRequired: true },
};

export const LeftIcon: Story = {
  name: 'Input with Left Icon',
  args: {
    label: 'Şifre',
    secureTextEntry: true,
    leftIcon: () => <Icon source="search" size={{ width: 24, height: 24 }} />,
  },
};

export const Multiline: Story = {
  name: 'Multiline Input',
  args: { label: 'Açıklama', multiline: true, maxLength: 250, value: 'Zile basma, kapıyı çal.' },
};

export const WithError: Story = {
  name: 'Input with Error',
  args: {
    label: 'E-posta Adresi',
    value: 'deniz@',
    isError: true,
    helpText: 'Geçerli bir e-posta adresi gir.',
  },
};
