import { act, render, screen } from '@testing-library/react';

import { Loading } from './Loading';

const isUp = () => screen.queryByTestId('loading') !== null;

it('is lowered by one hide after any number of shows', () => {
  render(<Loading />);
  expect(isUp()).toBe(false);

  act(() => {
    Loading.show();
    Loading.show();
  });
  expect(isUp()).toBe(true);

  act(() => Loading.hide());
  expect(isUp()).toBe(false);
});

it('forgets what was asked before it was there', () => {
  Loading.show();
  render(<Loading />);
  expect(isUp()).toBe(false);
});
