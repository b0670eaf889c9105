import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { OTPInput } from './OTPInput';

const meta = {
  title: 'OTP Input',
  component: OTPInput,
  decorators: [acrossTheMiddle],
  args: { value: '', onChangeText: () => undefined },
  argTypes: { onChangeText: { action: 'typed' } },
  render: function Kept({ value, onChangeText, ...args }) {
    const [code, setCode] = useState(value);
    return (
      <OTPInput
        {...args}
        value={code}
        onChangeText={(next) => {
          setCode(next);
          onChangeText(next);
        }}
      />
    );
  },
} satisfies Meta<typeof OTPInput>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Empty: Story = {};

export const FiveBoxes: Story = { args: { pinCount: 5, value: '123' } };

export const WithError: Story = { args: { value: '123456', isErrored: true } };
