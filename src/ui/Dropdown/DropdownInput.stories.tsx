import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';

import { withBottomSheet } from '#/devtools/storyWrappers';

import { DropdownInput } from './DropdownInput';

const cities = ['Adana', 'Ankara', 'Antalya', 'Bursa', 'Eskişehir', 'İstanbul', 'İzmir', 'Muğla'];
const data = cities.map((title) => ({ title, value: title }));

const meta = {
  title: 'Dropdown',
  component: DropdownInput,
  decorators: [withBottomSheet],
  args: { label: 'Şehir', isRequired: true, data, onSelected: () => undefined },
  argTypes: { onSelected: { action: 'selected' } },
  render: function Chosen({ onSelected, ...args }) {
    const [index, setIndex] = useState(-1);
    return (
      <DropdownInput
        {...args}
        value={data[index]?.title}
        initialIndex={index}
        onSelected={(chosen, item) => {
          setIndex(chosen);
          onSelected(chosen, item);
        }}
      />
    );
  },
} satisfies Meta<typeof DropdownInput>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Disabled: Story = { args: { disabled: true } };
