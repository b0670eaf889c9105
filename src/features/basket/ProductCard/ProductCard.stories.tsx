import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { acrossTheMiddle, centred } from '#/devtools/storyWrappers';

import { ProductCard, ProductCardTypeEnum } from './ProductCard';

const meta = {
  title: 'ProductCard',
  component: ProductCard,
  decorators: [acrossTheMiddle],
  args: {
    type: 'horizontal',
    name: 'Tombul Burger Menü',
    description: 'Boy: Büyük\nYan Ürün: Soslu Patates\nÜzerine: Cheddar, Dana Füme',
    imageUrl: dishPicture,
    price: 1345,
    count: 2,
  },
  argTypes: {
    type: { control: 'select', options: Object.keys(ProductCardTypeEnum) },
    onPress: { action: 'opened' },
    onPlus: { action: 'one more' },
    onMinus: { action: 'one less' },
    onDelete: { action: 'deleted' },
  },
} satisfies Meta<typeof ProductCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const InBasket: Story = { args: { isSwipeable: true } };

export const LastOne: Story = {
  args: { count: 1, description: '', price: 95, discountedPrice: 76.5 },
};

export const LongTexts: Story = {
  args: {
    name: 'Közlenmiş Biberli, Karamelize Soğanlı ve Trüf Mayonezli Çift Katlı Dana Antrikot Burger Menüsü',
    description:
      'Yan Ürün: Soğan Halkası, Baharatlı Elma Dilim Patates, Cheddar Soslu Patates\nİçecek: Ev Yapımı Naneli Limonata\nÇıkarılacak Malzemeler: Soğan, Turşu, Domates',
    discountedPrice: 1200,
    badges: [{ text: 'Yeni' }, { text: '%20', icon: 'check', backgroundColor: 'green-dark' }],
  },
};

export const Ordered: Story = {
  args: { count: 0, quantity: 3, hideImage: true, isLast: true },
};

export const Suggested: Story = {
  decorators: [centred],
  args: { type: 'carousel', count: 0, renderMinusButton: false, badges: [{ text: 'Popüler' }] },
};

export const WithoutPicture: Story = {
  decorators: [centred],
  args: {
    ...LongTexts.args,
    type: 'carousel',
    count: 3,
    imageUrl: '',
    badges: [],
  },
};
