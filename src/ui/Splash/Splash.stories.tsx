import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Button } from '../Button/Button';
import { Splash } from './Splash';

const meta = {
  title: 'Splash',
  component: Splash,
  decorators: [centred],
} satisfies Meta<typeof Splash>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const WithEnd: Story = {
  name: 'With end',
  render: () => (
    <>
      <Splash />
      <Button
        text="Stop"
        onPress={Splash.stop}
        style={{ zIndex: 1000, top: 250 }}
        color="secondary"
      />
    </>
  ),
};
