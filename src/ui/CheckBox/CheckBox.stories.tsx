import type { Meta, StoryObj } from '@storybook/react-native';
import { useArgs } from 'storybook/preview-api';

import { centred } from '#/devtools/storyWrappers';

import { CheckBox } from './CheckBox';

const meta = {
  title: 'CheckBox',
  component: CheckBox,
  decorators: [centred],
  args: { checked: true, disabled: false, title: 'Cheddar peyniri' },
  argTypes: { onChange: { action: 'asked for' } },
  render: function Render(args) {
    const [, updateArgs] = useArgs<typeof args>();
    const onChange = (checked: boolean) => {
      args.onChange?.(checked);
      updateArgs({ checked });
    };
    return <CheckBox {...args} onChange={onChange} />;
  },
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
