import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Button } from '../Button/Button';
import { Loading } from './Loading';

const showForAWhile = () => {
  Loading.show();
  setTimeout(Loading.hide, 3000);
};

const meta = {
  title: 'Loading',
  component: Loading,
  decorators: [centred],
  render: (args) => (
    <>
      <Button text="Show for three seconds" onPress={showForAWhile} />
      <Loading {...args} />
    </>
  ),
} satisfies Meta<typeof Loading>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Visible: Story = { args: { isVisible: true } };
