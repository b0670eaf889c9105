/*
 * Shows the bar in Storybook with one button and with two.
 */
import type { Meta, StoryObj } from '@storybook/react-native';

import { BottomBar, MainButton } from './BottomBar';

const meta = { title: 'BottomBar', component: BottomBar } satisfies Meta<typeof BottomBar>;

export default meta;
type Story = StoryObj<typeof meta>;

/**
 * `MainButton` brings its own bar, so the children are null merely to satisfy the props.
 */
export const OneButton: Story = {
  args: { children: null },
  render: () => <MainButton text="Kupon Ekle" />,
};

/**
 * The second button comes out outlined, as it names no variant.
 */
export const TwoButtons: Story = {
  args: { children: null },
  render: () => <MainButton text="Tekrar Dene" second={{ text: 'Ana Sayfaya Dön' }} />,
};
