import type { Meta, StoryObj } from '@storybook/react-native';

import { asScreen } from '#/devtools/storyWrappers';

import { CustomText } from '../Text/Text';
import { QueryView } from './QueryView';

const answered = { data: ['Hamburger', 'Pizza'], isFetching: false, isError: false };

const meta = {
  title: 'QueryView',
  component: QueryView<string[]>,
  decorators: [asScreen],
  args: {
    query: { ...answered, refetch: () => undefined },
    empty: {
      icon: { source: 'search2', size: { width: 48, height: 48 } },
      title: 'Sonuç Bulunamadı!',
    },
    children: (dishes) => <CustomText>{dishes.join(', ')}</CustomText>,
  },
  argTypes: { query: { control: 'object' } },
} satisfies Meta<typeof QueryView<string[]>>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Answered: Story = {};

export const Empty: Story = { args: { query: { ...meta.args.query, data: [] } } };

export const Failed: Story = {
  args: { query: { ...meta.args.query, data: undefined, isError: true } },
};
