/*
 * Draws one open tooltip around an icon. The args sit in the meta, so the story needs none of its
 * own; the arrow's negative top lets it stick out above the bubble.
 */
import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Icon } from '../Icon/Icon';
import { Tooltip } from './Tooltip';

const meta = {
  title: 'Tooltip',
  component: Tooltip,
  decorators: [centred],
  args: {
    visible: true,
    position: { top: 440, left: 83 },
    arrowPosition: { top: -4, left: 102 },
    title: 'Buradan giriş yap',
    description: 'Siparişlerini, adreslerini ve kampanyalarını görmek için giriş yap.',
    children: <Icon source="user_circle" color="brand-red" />,
  },
} satisfies Meta<typeof Tooltip>;

export default meta;

export const TooltipDefault: StoryObj<typeof meta> = {};
