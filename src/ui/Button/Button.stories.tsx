import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Button } from './Button';
import { ButtonVariantEnum } from './buttonLooks';

const meta = {
  title: 'Button',
  component: Button,
  decorators: [centred],
  args: { variant: 'contained', text: 'Contained Button', size: 'medium', disabled: false },
  argTypes: {
    variant: { control: 'select', options: Object.keys(ButtonVariantEnum) },
    size: { control: 'select', options: ['small', 'medium', 'large'] },
    onPress: { action: 'pressed the checkbox' },
  },
} satisfies Meta<typeof Button>;

export default meta;

export const ButtonDefault: StoryObj<typeof meta> = {};
