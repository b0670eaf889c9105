import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';
import { showInAlert } from '#/platform/systemAlert';

import { Countdown } from './Countdown';

const meta = {
  title: 'Countdown',
  component: Countdown,
  decorators: [centred],
  args: { time: 10, onFinish: () => showInAlert('Countdown finished') },
} satisfies Meta<typeof Countdown>;

export default meta;

export const Sample: StoryObj<typeof meta> = { name: 'Sample' };
