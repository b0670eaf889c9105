import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { acrossTheMiddle, centred } from '#/devtools/storyWrappers';

import { MenuCard } from './MenuCard';

const meta = {
  title: 'Menu Card',
  component: MenuCard,
  args: {
    menuData: {
      id: '1',
      imageUrl: dishPicture,
      salesBadge: '%5 İndirim',
      badge: '1',
      productName: 'Tombul Burger Menü',
      notSalesPrice: 189.95,
      price: 179.95,
      productDetail:
        'Dana köfte, cheddar, karamelize soğan ve özel sos. Yanında patates ve içecek.',
      search: '',
    },
  },
  argTypes: { onPress: { action: 'pressed the checkbox' } },
} satisfies Meta<typeof MenuCard>;

export default meta;
type Story = StoryObj<typeof MenuCard>;

export const HorizontalVariant: Story = {
  decorators: [acrossTheMiddle],
  args: { type: 'horizontal' },
};

export const VerticalVariant: Story = { decorators: [centred], args: { type: 'vertical' } };
