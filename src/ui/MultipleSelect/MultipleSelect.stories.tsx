import type { Meta, StoryObj } from '@storybook/react-native';
import { useArgs } from 'storybook/preview-api';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { MultipleSelect } from './MultipleSelect';

const list = [
  { value: '1', label: 'Cheddar', price: '25' },
  { value: '2', label: 'Karamelize Soğan', price: '12.5' },
  { value: '3', label: 'Turşu' },
];
type Item = (typeof list)[number];

const meta = {
  title: 'MultipleSelect',
  component: MultipleSelect<Item>,
  decorators: [acrossTheMiddle],
  args: { list, value: [], placeholder: 'Ekstra Malzemeler', opened: true },
  argTypes: { onToggle: { action: 'toggled' } },
  render: function Render(args) {
    const [, updateArgs] = useArgs<typeof args>();
    const { value = [] } = args;
    const onChangeValue = ([item]: Item[]) =>
      item &&
      updateArgs({
        value: value.some((one) => one.value === item.value)
          ? value.filter((one) => one.value !== item.value)
          : [...value, item],
      });
    return <MultipleSelect {...args} onChangeValue={onChangeValue} />;
  },
} satisfies Meta<typeof MultipleSelect<Item>>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Priced: Story = { args: { description: 'En fazla 2 seçim yapılabilir.' } };

export const Full: Story = { args: { value: list.slice(0, 2), maxChoice: true } };

export const Ingredients: Story = { args: { box: true, value: list.slice(2) } };

export const Refused: Story = { args: { error: 'En az 1 seçim yapmalısın' } };
