import type { Meta, StoryObj } from '@storybook/react-native';
import { useArgs } from 'storybook/preview-api';

import { centred } from '#/devtools/storyWrappers';

import { RadioBox } from './RadioBox';

const meta = {
  title: 'RadioBox',
  component: RadioBox,
  decorators: [centred],
  args: { checked: true, disabled: false, title: 'Cheddar peyniri' },
  argTypes: { onChange: { action: 'asked for' } },
  render: function Render(args) {
    const [, updateArgs] = useArgs<typeof args>();
    const onChange = (checked: boolean) => {
      args.onChange?.(checked);
      updateArgs({ checked });
    };
    return <RadioBox {...args} onChange={onChange} />;
  },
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
