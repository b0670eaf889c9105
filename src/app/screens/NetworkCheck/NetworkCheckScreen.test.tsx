import { act, fireEvent, screen } from '@testing-library/react';

import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { connectBackend } from '#test/connect';
import { openNavigator, screensLoaded, stack } from '#test/openNavigator';
import { setOnline } from '#test/phone';
import { pressAndSettle } from '#test/press';
import { renderWithApp } from '#test/render';

import { NetworkCheckScreen } from './NetworkCheckScreen';

async function change(isOnline: boolean) {
  setOnline(isOnline);
  await screensLoaded();
}

const isCovered = () => screen.queryByText('İnternet Bağlantısı Yok') !== null;

beforeEach(async () => {
  connectBackend();
  await openNavigator({ routes: [{ name: 'Split' }, { name: 'Profile' }] });
  renderWithApp(<NetworkCheckScreen />);
});
afterEach(() => setOnline(true));

it('covers the page while there is no connection, and neither ends its work nor its question', async () => {
  act(() => Popup.show({ title: 'Emin misin?' }));
  // What is shown on the way to another page stays there.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  let isStillHere = () => false;
  let finish = () => {};
  let work = Promise.resolve();
  act(() => {
    work = behindVeil((asked) => {
      isStillHere = asked;
      return new Promise<void>((resolve) => (finish = resolve));
    });
  });

  await change(false);
  expect(isCovered()).toBe(true);
  await pressAndSettle('Tekrar Dene');
  expect(isCovered()).toBe(true);

  await change(true);
  expect(isCovered()).toBe(false);
  expect(isStillHere()).toBe(true);
  finish();
  await act(() => work);
  expect(screen.getByText('Emin misin?')).toBeTruthy();
  expect(stack()).toBe('Split Profile');
});

it('gives way to the back key, until the next loss is told', async () => {
  await change(false);
  fireEvent.keyUp(window, { key: 'Escape' });
  expect(isCovered()).toBe(false);
  expect(stack()).toBe('Split Profile');

  await change(true);
  await change(false);
  expect(isCovered()).toBe(true);
});
