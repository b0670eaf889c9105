import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { Recommendation } from './Recommendation';

const product = (name: string, price: number, discountedAmount?: number) => ({
  productId: name,
  name,
  price,
  discountedAmount,
  imageUri: dishPicture,
  currency: 'TL',
});

const meta = {
  title: 'Recommendation',
  component: Recommendation,
  decorators: [acrossTheMiddle],
  args: {
    storeId: '1',
    recommendationProducts: [
      product('Soğan Halkası', 95),
      product('Ev Yapımı Naneli Limonata', 60, 45),
      product('Sıcak Çikolatalı Sufle', 1120.5),
    ],
    onNavigateProduct: () => undefined,
    basketRefetchWithEL: () => undefined,
  },
  argTypes: { onNavigateProduct: { action: 'opened' } },
} satisfies Meta<typeof Recommendation>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
