import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { colors } from '../theme/colors';
import { styles, TypographyDecorationEnum } from '../theme/typography';
import { Body, Caption, CustomText, Heading, Label, Title } from './Text';

const meta = {
  title: 'Custom Text',
  component: CustomText,
  decorators: [centred],
  args: {
    children: 'The quick brown fox jumps over the lazy dog',
    typography: 'LargeTitle1',
  },
  argTypes: {
    typography: { control: 'select', options: Object.keys(styles) },
    decoration: { control: 'radio', options: Object.keys(TypographyDecorationEnum) },
    color: { control: 'select', options: Object.keys(colors) },
  },
} satisfies Meta<typeof CustomText>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Sample: Story = { name: 'Sample' };

export const withWeight: Story = { name: 'with Color', args: { weight: 'bold' } };

export const withColor: Story = { name: 'with Color', args: { color: 'red-chilipepper' } };

export const withColorAndDecoration: Story = {
  name: 'with Color and Decoration',
  args: { color: 'BW-jet', decoration: 'strikethrough' },
};

export const TurkishLetters: Story = {
  args: { typography: 'Title2', children: 'Pijamalı hasta yağız şoföre çabucak güvendi. İĞÜŞÖÇ ₺' },
};

export const UsualTexts: Story = {
  render: () => (
    <>
      <Title>Title</Title>
      <Heading>Heading</Heading>
      <Label>Label</Label>
      <Body>Body</Body>
      <Caption>Caption</Caption>
    </>
  ),
};
