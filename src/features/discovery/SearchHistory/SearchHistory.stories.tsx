import type { Meta, StoryObj } from '@storybook/react-native';

import { SearchHistory } from './SearchHistory';

const meta = {
  title: 'SearchHistory',
  component: SearchHistory,
  args: {
    past: ['burger', 'Közde patlıcanlı uzun bir yemeğin adı, ekmeği de yanında', 'pide', 'künefe'],
    onClear: () => undefined,
    onSearch: () => undefined,
  },
} satisfies Meta<typeof SearchHistory>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Several: Story = {};
