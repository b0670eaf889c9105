/*
 * Shows a paragraph with bold parts in Storybook.
 */
import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { BoldText } from './BoldText';

/**
 * Two marked parts cut the text into five segments, of which the second and the fourth are bold.
 */
const meta = {
  title: 'BoldText',
  component: BoldText,
  decorators: [centred],
  args: {
    typography: 'Subtitle1',
    color: 'BW-jet',
    text: 'Arkadaşını davet et, ilk siparişinde **ikiniz de 50 TL** kazanın. Davet kodun **her zaman** profilinde.',
  },
} satisfies Meta<typeof BoldText>;

export default meta;

export const BoldTextDefault: StoryObj<typeof meta> = {};
