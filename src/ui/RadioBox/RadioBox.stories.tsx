import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { RadioBox } from './RadioBox';

const meta = {
  title: 'RadioBox',
  component: RadioBox,
  decorators: [centred],
  args: { checked: true, disabled: false, title: 'Cheddar peyniri' },
  argTypes: { onChange: { action: 'asked for' } },
} satisfies Meta<typeof RadioBox>;

export default meta;
type Story = StoryObj<typeof meta>;

const description = 'Burgerine bir dilim cheddar ekle';

export const RadioBoxStory: Story = { args: { description } };

export const RadioBoxWithJustTitleStory: Story = {};

export const RadioBoxSelectedDisabledStory: Story = { args: { disabled: true, description } };

export const RadioBoxUnSelectedDisabledStory: Story = {
  args: { checked: false, disabled: true, description },
};
