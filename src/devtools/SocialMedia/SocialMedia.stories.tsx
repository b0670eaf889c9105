import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '../storyWrappers';
import { SocialMedia } from './SocialMedia';

const socialMedia = (['facebook', 'google', 'apple'] as const).map((type) => ({
  type,
  onPress: () => undefined,
}));

const meta = {
  title: 'SocialMedia',
  component: SocialMedia,
  decorators: [centred],
  args: { socialMedia },
} satisfies Meta<typeof SocialMedia>;

export default meta;

export const SocialMedias: StoryObj<typeof meta> = { args: { socialMedia } };
