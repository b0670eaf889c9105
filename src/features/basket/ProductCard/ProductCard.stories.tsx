import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { acrossTheMiddle, centred } from '#/devtools/storyWrappers';

import { ProductCard, ProductCardTypeEnum } from './ProductCard';

const meta = {
  title: 'Product Card',
  component: ProductCard,
  args: {
    name: 'Tombul Burger Menü',
    price: 340,
    discountedPrice: 300.9,
    badges: [],
    description: 'Boy: Büyük\nYan Ürün: Soslu Patates',
    imageUrl: dishPicture,
  },
  argTypes: {
    type: { control: 'select', options: Object.keys(ProductCardTypeEnum) },
    count: { control: 'number' },
    onPress: { action: 'opened' },
    onPlus: { action: 'one more' },
    onMinus: { action: 'one less' },
    onDelete: { action: 'deleted' },
  },
} satisfies Meta<typeof ProductCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const ProductCardDefault: Story = {
  decorators: [acrossTheMiddle],
  args: { type: 'horizontal' },
};

export const ProductCardCarousel: Story = { decorators: [centred], args: { type: 'carousel' } };

export const LongTexts: Story = {
  decorators: [acrossTheMiddle],
  args: {
    type: 'horizontal',
    count: 2,
    price: 1345,
    name: 'Közlenmiş Biberli, Karamelize Soğanlı ve Trüf Mayonezli Çift Katlı Dana Antrikot Burger Menüsü',
    description:
      'Yan Ürün: Soğan Halkası, Baharatlı Elma Dilim Patates, Cheddar Soslu Patates\nİçecek: Ev Yapımı Naneli Limonata\nÇıkarılacak Malzemeler: Soğan, Turşu, Domates',
    discountedPrice: 1200,
    badges: [{ text: 'Yeni' }, { text: '%20', icon: 'check', backgroundColor: 'green-dark' }],
  },
};
