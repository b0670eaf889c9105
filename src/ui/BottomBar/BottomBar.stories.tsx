import type { Meta, StoryObj } from '@storybook/react-native';

import { Button } from '../Button/Button';
import { BottomBar, MainButton } from './BottomBar';

const meta = { title: 'BottomBar', component: BottomBar } satisfies Meta<typeof BottomBar>;

export default meta;
type Story = StoryObj<typeof meta>;

export const OneButton: Story = {
  args: { children: null },
  render: () => <MainButton text="Kupon Ekle" />,
};

export const TwoButtons: Story = {
  args: {
    children: (
      <>
        <Button size="large" text="Tekrar Dene" />
        <Button size="large" variant="outlined" text="Ana Sayfaya Dön" />
      </>
    ),
  },
};
