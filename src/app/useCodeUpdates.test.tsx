import { act } from '@testing-library/react';

import { feed } from '#/platform/feed';
import { recorded } from '#/platform/recorder';
import { underWay } from '#/services/underWay';
import { connectBackend } from '#test/connect';
import { openNavigator } from '#test/openNavigator';
import { comeBackAfter } from '#test/phone';
import { renderHookWithApp } from '#test/render';

import { useArrivingLinks } from './useArrivingLinks';
import { useCodeUpdates } from './useCodeUpdates';

const MINUTE = 60_000;

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

async function returnAfter(time: number, doElsewhere = () => undefined as void) {
  comeBackAfter(() => {
    jest.setSystemTime(Date.now() + time);
    doElsewhere();
  });
  await pass(2000);
}

const starts = () => recorded('appUpdates', 'start').length;

afterEach(() => {
  jest.useRealTimers();
  feed('newCode', undefined);
});

const openLink = () =>
  void window.dispatchEvent(new CustomEvent('link', { detail: 'morvanta://home/Pickup' }));
const order = () => void underWay(() => new Promise(() => undefined));

it('starts code that was not there at the first return only after another one', async () => {
  connectBackend();
  await openNavigator({ routes: [{ name: 'Split' }] });
  jest.useFakeTimers();
  renderHookWithApp(useCodeUpdates);
  await returnAfter(5 * MINUTE);
  feed('newCode', true);
  await returnAfter(5 * MINUTE);
  expect(starts()).toBe(0);
  await returnAfter(5 * MINUTE);
  expect(starts()).toBe(1);
});

it.each<[string, string, number, (() => void) | undefined, number]>([
  ['on the start page', 'Split', 5 * MINUTE, undefined, 1],
  ['on the tabs', 'Split MainTab', 5 * MINUTE, undefined, 1],
  ['in the middle of a payment', 'Split MainTab Checkout', 5 * MINUTE, undefined, 0],
  ['in the middle of a form', 'Split Signup', 5 * MINUTE, undefined, 0],
  ['after a question of the system', 'Split', 3000, undefined, 0],
  ['by a link', 'Split', 5 * MINUTE, openLink, 0],
  ['while an order is under way', 'Split', 5 * MINUTE, order, 0],
])('%s, new code starts only where it costs nothing', async (_title, routes, time, act, count) => {
  connectBackend();
  await openNavigator({ routes: routes.split(' ').map((name) => ({ name })) });
  jest.useFakeTimers();
  renderHookWithApp(() => {
    useArrivingLinks();
    useCodeUpdates();
  });
  feed('newCode', true);

  await returnAfter(5 * MINUTE);
  expect(starts()).toBe(0);
  await returnAfter(time, act);
  expect(starts()).toBe(count);
});
