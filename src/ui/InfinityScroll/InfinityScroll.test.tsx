import { act, fireEvent, render, screen } from '@testing-library/react';

import { layOut } from '#test/layOut';

import { Loading } from '../Loading/Loading';
import { CustomText } from '../Text/Text';
import { InfinityScroll, type InfinityScrollProps } from './InfinityScroll';

const List = (props: Partial<InfinityScrollProps<number>>) => (
  <>
    <Loading />
    <InfinityScroll
      data={[1, 2, 3]}
      renderItem={({ item }) => <CustomText>Sipariş {item}</CustomText>}
      testID="list"
      {...props}
    />
  </>
);

beforeEach(() => jest.useFakeTimers());

/** Puts the list's window of 400 at a place of its content of 1000. */
function scrollTo(scrollTop: number) {
  const list = screen.getByTestId('list');
  const sizes = { scrollHeight: 1000, offsetHeight: 400, scrollTop };
  for (const [name, value] of Object.entries(sizes)) {
    Object.defineProperty(list, name, { value, configurable: true });
  }
  act(() => {
    jest.advanceTimersByTime(100);
    fireEvent.scroll(list);
  });
}

const pull = () => fireEvent.wheel(screen.getByTestId('list'), { deltaY: -120 });

it('asks for the next page near the end, and leaves the loading veil to who raised it', () => {
  const onEndReached = jest.fn();
  render(<List hasNextPage onEndReached={onEndReached} />);
  act(() => Loading.show());

  scrollTo(100);
  expect(onEndReached).not.toHaveBeenCalled();
  scrollTo(450);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('loading')).toBeTruthy();
});

it("doesn't take rows that are still to be drawn for room in the window", () => {
  const onEndReached = jest.fn();
  render(
    <List data={[1, 2, 3, 4]} initialNumToRender={2} hasNextPage onEndReached={onEndReached} />,
  );
  const measure = (height: number) =>
    layOut(screen.getByTestId('list').firstElementChild, { height });
  layOut(screen.getByTestId('list'), { height: 400 });
  measure(200);
  expect(onEndReached).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Sipariş 4')).toBeTruthy();
  measure(400);
  expect(onEndReached).toHaveBeenCalledTimes(1);
});

it('asks for the next page at once where the first ones leave room in the window, each time', () => {
  const onEndReached = jest.fn();
  const list = (data?: number[], isFetchingNextPage = false) => (
    <List
      data={data}
      isFetchingNextPage={isFetchingNextPage}
      onEndReached={onEndReached}
      hasNextPage={data !== undefined}
    />
  );
  const { rerender } = render(list());
  const measure = (height: number) =>
    layOut(screen.getByTestId('list').firstElementChild, { height });
  layOut(screen.getByTestId('list'), { height: 400 });
  measure(100);

  rerender(list([1, 2]));
  // Nobody knows yet how much room they take.
  expect(onEndReached).not.toHaveBeenCalled();
  measure(200);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  rerender(list([1, 2], true));
  rerender(list([1, 2, 3, 4]));
  measure(300);
  expect(onEndReached).toHaveBeenCalledTimes(2);
  rerender(list([1, 2, 3, 4], true));
  rerender(list([1, 2, 3, 4, 5, 6, 7, 8]));
  measure(700);
  // Another page covers the list.
  measure(0);
  expect(onEndReached).toHaveBeenCalledTimes(2);
});

it('asks for a page that has failed again with the next scroll, and not before', () => {
  const onEndReached = jest.fn();
  const list = (isFetchingNextPage: boolean, hasNextPageFailed = false) => (
    <List {...{ hasNextPage: true, onEndReached, isFetchingNextPage, hasNextPageFailed }} />
  );
  const { rerender } = render(list(false));
  scrollTo(450);
  rerender(list(true));
  scrollTo(500);
  act(() => jest.advanceTimersByTime(200));
  rerender(list(false, true));
  expect(onEndReached).toHaveBeenCalledTimes(1);

  scrollTo(510);
  expect(onEndReached).toHaveBeenCalledTimes(2);
  fireEvent.click(screen.getByText('Tekrar Dene'));
  expect(onEndReached).toHaveBeenCalledTimes(3);
});

it('shows that the next page is on its way without drawing its rows again', () => {
  const [data, renderItem] = [[1, 2, 3], jest.fn(() => null)];
  const list = (isFetchingNextPage: boolean) => (
    <List data={data} renderItem={renderItem} isFetchingNextPage={isFetchingNextPage} hasNextPage />
  );
  const { rerender } = render(list(false));
  act(() => jest.advanceTimersByTime(1000));
  renderItem.mockClear();

  rerender(list(true));
  expect(screen.getByTestId('nextPageSpinner')).toBeTruthy();
  expect(renderItem).not.toHaveBeenCalled();
});

it('asks for nothing while it is not known that there is more', () => {
  const onEndReached = jest.fn();
  render(<List onEndReached={onEndReached} />);
  scrollTo(600);
  expect(onEndReached).not.toHaveBeenCalled();
});

it('shows a row once that has moved on to the next page meanwhile', () => {
  const { rerender } = render(<List data={[2, 1]} keyExtractor={String} />);
  rerender(<List data={[2, 1, 1, 0]} keyExtractor={String} />);
  expect(screen.getAllByText(/^Sipariş/).map((row) => row.textContent)).toEqual([
    'Sipariş 2',
    'Sipariş 1',
    'Sipariş 0',
  ]);
});

it('spins from a pull until the refetch has ended', () => {
  const onRefresh = jest.fn();
  const { rerender } = render(<List onRefresh={onRefresh} />);
  const isSpinning = () => screen.queryByTestId('refreshing') !== null;

  pull();
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(isSpinning()).toBe(true);

  rerender(<List onRefresh={onRefresh} isRefetching />);
  expect(isSpinning()).toBe(true);
  rerender(<List onRefresh={onRefresh} isRefetching={false} />);
  expect(isSpinning()).toBe(false);
});

it('takes a movement that only arrives at the top for a scroll', () => {
  const onRefresh = jest.fn();
  render(<List onRefresh={onRefresh} />);
  scrollTo(60);
  pull();
  scrollTo(0);
  pull();
  expect(onRefresh).not.toHaveBeenCalled();
});
