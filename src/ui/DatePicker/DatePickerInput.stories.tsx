import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';

import { withBottomSheet } from '#/devtools/storyWrappers';
import { birthDateOf, formatBirthDate } from '#/services/format/birthDate';

import { DatePickerInput } from './DatePickerInput';

const meta = {
  title: 'Date Picker',
  component: DatePickerInput,
  decorators: [withBottomSheet],
  args: { label: 'Doğum Tarihi', title: 'Doğum Tarihi', value: '', onSelected: () => undefined },
  argTypes: { onSelected: { action: 'selected' } },
  render: function Kept({ value, onSelected, ...args }) {
    const [text, setText] = useState(value);
    return (
      <DatePickerInput
        {...args}
        value={text}
        onSelected={(date, written) => {
          setText(formatBirthDate(birthDateOf(date)));
          onSelected(date, written);
        }}
      />
    );
  },
} satisfies Meta<typeof DatePickerInput>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Empty: Story = {};

export const Filled: Story = { args: { value: '31/05/1990', maxYear: 2022 } };

export const Disabled: Story = { args: { value: '31/05/1990', disabled: true } };
