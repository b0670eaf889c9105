import type { Meta, StoryObj } from '@storybook/react-native';

import { withBottomSheet } from '#/devtools/storyWrappers';

import { PhoneNumberInput } from './PhoneNumberInput';

const meta = {
  title: 'Phone Number Input',
  component: PhoneNumberInput,
  decorators: [withBottomSheet],
  args: { label: 'Telefon Numaran', isRequired: true },
  argTypes: {
    onChangeText: { action: 'typed' },
    onChangeCountry: { action: 'changed the country' },
  },
} satisfies Meta<typeof PhoneNumberInput>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const ReadOnly: Story = { args: { value: '5551234567', editable: false } };
