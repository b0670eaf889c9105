import { useQuery } from '@tanstack/react-query';
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';

import { renderWithApp } from '#test/render';

import { Loading } from '../Loading/Loading';
import { CustomText } from '../Text/Text';
import { lazyScreen } from './lazyScreen';

// React writes down what a boundary has caught.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const retry = async () =>
  userEvent.click(await screen.findByRole('button', { name: 'Tekrar Dene' }));

it('asks again for code that could not be loaded', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('No connection'))
    .mockResolvedValue({ Basket: () => <CustomText>Sepetim</CustomText> });
  const BasketRoute = lazyScreen(load, 'Basket');
  renderWithApp(<BasketRoute />);
  await retry();
  expect(await screen.findByText('Sepetim')).toBeTruthy();
});

it('shows that code takes long, until it is there', async () => {
  let arrive = () => {};
  const load = () =>
    new Promise<{ Basket: () => ReactNode }>((resolve) => {
      arrive = () => resolve({ Basket: () => <CustomText>Sepetim</CustomText> });
    });
  const BasketRoute = lazyScreen(load, 'Basket');
  renderWithApp(
    <>
      <BasketRoute />
      <Loading />
    </>,
  );
  await screen.findByTestId('loading');
  arrive();
  await screen.findByText('Sepetim');
  expect(screen.queryByTestId('loading')).toBeNull();
});

it('asks again for an answer that could not be drawn, also where others use it too', async () => {
  const answer = jest
    .fn()
    .mockResolvedValueOnce({})
    .mockResolvedValue({ names: ['Deniz'] });
  const useNames = () => useQuery<{ names: string[] }>({ queryKey: ['names'], queryFn: answer });
  const Names = () => <CustomText>{useNames().data?.names.join()}</CustomText>;
  const NamesRoute = lazyScreen(async () => ({ Names }), 'Names');
  const Badge = () => useNames().status;

  renderWithApp(
    <>
      <Badge />
      <NamesRoute />
    </>,
  );
  await retry();
  expect(await screen.findByText('Deniz')).toBeTruthy();
});
