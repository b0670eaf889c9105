import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';

import { EmptyPage } from '../EmptyPage/EmptyPage';
import { CustomText } from '../Text/Text';
import { InfinityScroll } from './InfinityScroll';

const meta = {
  title: 'InfinityScroll',
  component: InfinityScroll<number>,
  args: { data: [], renderItem: null },
} satisfies Meta<typeof InfinityScroll<number>>;

export default meta;

const PAGE = 100;
const LAST = 1000;

/** Adds a page of rows at its end until there are a thousand, and starts again when it is pulled. */
export const ThousandRows: StoryObj<typeof meta> = {
  render: function Render() {
    const [count, setCount] = useState(PAGE);
    const [isFetching, setIsFetching] = useState(false);
    const fetchNextPage = () => {
      setIsFetching(true);
      setTimeout(() => {
        setCount(count + PAGE);
        setIsFetching(false);
      }, 500);
    };
    return (
      <InfinityScroll
        data={Array.from({ length: count }, (_, index) => index + 1)}
        keyExtractor={String}
        renderItem={({ item }) => (
          <CustomText typography="Headline2" color="BW-jet" style={{ paddingVertical: 22 }}>
            {item}. sipariş
          </CustomText>
        )}
        hasNextPage={count < LAST}
        onEndReached={fetchNextPage}
        isFetchingNextPage={isFetching}
        onRefresh={() => setCount(PAGE)}
      />
    );
  },
};

export const Empty: StoryObj<typeof meta> = {
  args: {
    ListEmptyComponent: (
      <EmptyPage
        icon={{ source: 'bill_list', size: { width: 48, height: 48 } }}
        title="Henüz siparişin yok"
        description="İlk siparişini verdiğinde burada görebilirsin."
        button={{ text: 'Restoranları Gör' }}
      />
    ),
  },
};
