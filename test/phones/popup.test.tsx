/*
 * Draws Popup with React Native's Modal replaced by a recorder of its props, so the test can judge
 * the window at each draw and not just where it ends up.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ModalProps } from 'react-native';

import { Popup } from '#/ui/Popup/Popup';

/**
 * Jest lifts jest.mock above this line, and its factory may use an outer variable like this one
 * only because the name begins with mock.
 */
const mockWindows: ModalProps[] = [];
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  default: (window: ModalProps) => {
    mockWindows.push(window);
    return window.visible ? window.children : null;
  },
}));

// The first test of a worker waits until its code is compiled.
jest.setTimeout(900_000);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const question = {
  title: 'Emin misin?',
  primaryButtonText: 'Evet',
  onPressPrimaryButton: () => undefined,
};
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

it('keeps its window while another popup follows, and lets none fade', async () => {
  render(<Popup />);
  await act(async () => Popup.show(question));
  await wait(1000);
  // Drops the draws up to here, so that a window still hidden before the first popup can't fail
  // the check of every draw below.
  mockWindows.length = 0;

  await act(async () => Popup.hide());
  await wait(100);
  await act(async () => Popup.show({ ...question, title: 'Gerçekten mi?' }));
  await wait(1000);
  expect(screen.getByText('Gerçekten mi?')).toBeTruthy();
  expect(mockWindows.every(({ visible }) => visible)).toBe(true);

  await act(async () => Popup.hide());
  await wait(1000);
  expect(screen.queryByText('Gerçekten mi?')).toBeNull();
  expect(mockWindows.at(-1)?.visible).toBe(false);
  expect(new Set(mockWindows.map((window) => window.animationType))).toEqual(new Set(['none']));
});
