import { act, render } from '@testing-library/react';

import { recorded } from '#/platform/recorder';
import { connectAsUser } from '#test/connect';
import { standAt } from '#test/phone';

import { Providers } from '../Providers';
import { Main } from './Main';

it('names the user to the engagement service once that has started', async () => {
  jest.useFakeTimers();
  standAt({ latitude: 39.92, longitude: 32.85 });
  connectAsUser();
  render(
    <Providers>
      <Main />
    </Providers>,
  );
  for (let second = 0; second < 8; second++) await act(() => jest.advanceTimersByTimeAsync(1000));

  const calls = recorded('engagement').map(({ operation }) => operation);
  expect(calls.filter((call) => call === 'start' || call === 'logIn')).toEqual(['start', 'logIn']);
});
