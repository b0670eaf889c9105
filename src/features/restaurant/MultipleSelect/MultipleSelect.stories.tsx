/*
 * Shows the multiple select in Storybook with a list of extras and a wrapper that holds the
 * choice. The select keeps no choice of its own, so without `Sample` a press would change nothing
 * on the screen.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { type ComponentProps, useState } from 'react';

import { acrossTheMiddle } from '#/devtools/storyWrappers';
import { showInAlert } from '#/platform/systemAlert';

import { MultipleSelect } from './MultipleSelect';

/**
 * Prices are strings, as the option row expects: "0" is shown as the text for free, "12.5" as
 * "+12.5 TL".
 */
const MULTIPLE_SELECT_MOCK_LIST = [
  { value: '1', label: 'Ketçap', price: '0' },
  { value: '2', label: 'Cheddar', price: '12.5' },
  { value: '3', label: 'Karamelize Soğan', price: '12.5' },
  { value: '4', label: 'Jalapeno', price: '12.5' },
  { value: '5', label: 'Dana Füme', price: '12.5' },
  { value: '6', label: 'Közlenmiş Biber', price: '12.5' },
  { value: '7', label: 'Trüf Mayonez', price: '12.5' },
];
type Item = (typeof MULTIPLE_SELECT_MOCK_LIST)[number];

/** Keeps what is chosen, as a product's page does. */
function Sample(properties: ComponentProps<typeof MultipleSelect<Item>>) {
  // Starts with the first item chosen, so the title is raised from the beginning.
  const [value, setValue] = useState(MULTIPLE_SELECT_MOCK_LIST.slice(0, 1));
  return (
    <MultipleSelect
      {...properties}
      list={MULTIPLE_SELECT_MOCK_LIST}
      value={value}
      onChangeValue={setValue}
      onToggle={(isOpen) => showInAlert(String(isOpen))}
    />
  );
}

const text = { control: 'text' } as const;

const meta = {
  title: 'Multiple Select',
  component: MultipleSelect<Item>,
  decorators: [acrossTheMiddle],
  args: { list: MULTIPLE_SELECT_MOCK_LIST, placeholder: 'Ekstra Malzemeler' },
  argTypes: {
    disabled: { control: 'boolean' },
    opened: { control: 'boolean' },
    placeholder: text,
    labelKey: text,
    valueKey: text,
    priceKey: text,
    description: text,
    maxHeight: { control: 'number' },
  },
  // `Sample` spreads these args first, so its own list, value and handlers win over what the
  // controls supply.
  render: (args) => <Sample {...args} />,
} satisfies Meta<typeof MultipleSelect<Item>>;

export default meta;

export const MultipleSelectStory: StoryObj<typeof meta> = {};
