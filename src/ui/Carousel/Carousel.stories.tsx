import type { Meta, StoryObj } from '@storybook/react-native';
import { Image, StyleSheet, View } from 'react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { type ImageName, images } from '../Icon/images';
import { colors } from '../theme/colors';
import { Carousel } from './Carousel';

const banners: ImageName[] = ['hosgeldin', 'parayukle', 'kartolustur'];

const banner = (width: number, height: number) =>
  function Banner({ item }: { item: ImageName }) {
    return (
      <View style={[styles.banner, { width, height }]}>
        <Image source={images[item]} resizeMode="contain" style={styles.picture} />
      </View>
    );
  };

const styles = StyleSheet.create({
  banner: { marginHorizontal: 5, borderRadius: 12, backgroundColor: colors['red-firetruck'] },
  picture: { width: '100%', height: '100%' },
});

const meta = {
  title: 'Carousel',
  component: Carousel<ImageName>,
  decorators: [acrossTheMiddle],
  args: { data: banners, renderItem: banner(300, 150) },
  argTypes: { data: { control: 'object' }, onAllPress: { action: 'pressed all' } },
} satisfies Meta<typeof Carousel<ImageName>>;

export default meta;
type Story = StoryObj<typeof meta>;

export const CarouselLarge: Story = { name: 'CarouselLarge' };

export const CarouselSmall: Story = {
  name: 'CarouselSmall',
  args: { renderItem: banner(140, 90) },
};

export const CarouselWithHeader: Story = {
  args: { visibleHeader: true, title: 'Senin İçin Seçtiklerimiz' },
};
