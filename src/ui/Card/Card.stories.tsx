import type { Meta, StoryObj } from '@storybook/react-native';

import { CustomText } from '../Text/Text';
import { Card } from './Card';

const meta = {
  title: 'Card',
  component: Card,
  args: {
    style: { margin: 16, paddingHorizontal: 16, borderRadius: 12, backgroundColor: '#F7F7F7' },
    children: <CustomText typography="Subtitle1">Teslimat adresin: Gül Sokak No: 4</CustomText>,
  },
} satisfies Meta<typeof Card>;

export default meta;

export const CardDefault: StoryObj<typeof meta> = {};
