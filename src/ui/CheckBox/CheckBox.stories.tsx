import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { CheckBox } from './CheckBox';

const meta = {
  title: 'CheckBox',
  component: CheckBox,
  decorators: [centred],
  args: { checked: true, disabled: false, title: 'Cheddar peyniri' },
  argTypes: { onChange: { action: 'asked for' } },
} satisfies Meta<typeof CheckBox>;

export default meta;
type Story = StoryObj<typeof meta>;

const description = 'Burgerine bir dilim cheddar ekle';

export const CheckBoxStory: Story = { args: { description } };

export const CheckBoxWithJustTitleStory: Story = {};

export const CheckBoxSelectedDisabledStory: Story = { args: { disabled: true, description } };

export const CheckBoxUnSelectedDisabledStory: Story = {
  args: { checked: false, disabled: true, description },
};
