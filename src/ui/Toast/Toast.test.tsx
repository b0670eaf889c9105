import { act, createEvent, fireEvent, render } from '@testing-library/react';
import { AxiosError } from 'axios';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { showBackEndToast, showWalletBackendToast } from './backEndToast';
import { Toast } from './Toast';
import { ToastArea } from './ToastArea';
import type { ToastOptions } from './toastOptions';

const hostOnHide = jest.fn();
const window = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: noInsets() };

function noInsets() {
  return { top: 0, right: 0, bottom: 0, left: 0 };
}

beforeEach(() => {
  jest.useFakeTimers();
  hostOnHide.mockClear();
  render(
    <SafeAreaProvider initialMetrics={window}>
      <ToastArea>
        <Toast position="top" onHide={hostOnHide} />
      </ToastArea>
    </SafeAreaProvider>,
  );
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const show = (options: ToastOptions) => act(() => Toast.show(options));
const frame = () => document.querySelector('[aria-live]')!;
const isUp = () => frame().getAttribute('aria-hidden') !== 'true';

it('gives each toast its own time, looks and notices', () => {
  const onFirstHide = jest.fn();
  const onHide = jest.fn();
  show({ text: 'Bir', title: 'Başlık', visibilityTime: 1000, onHide: onFirstHide });
  wait(900);
  show({ text: 'İki', onHide });
  wait(5900);
  expect(isUp()).toBe(true);
  expect(frame().textContent).toBe('İki');

  wait(200);
  expect(isUp()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
  expect(onFirstHide).not.toHaveBeenCalled();
});

it('hides a toast that is not drawn yet, and reports it once', () => {
  const onHide = jest.fn();
  act(() => {
    Toast.show({ text: 'Bir', onHide });
    Toast.hide();
  });
  wait(7000);
  expect(isUp()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
});

function mouse(type: 'mouseDown' | 'mouseMove' | 'mouseUp', pageY: number) {
  const event = createEvent[type](frame(), { buttons: 1 });
  // The test environment's events don't know where on the page they happened.
  Object.defineProperties(event, { pageX: { value: 0 }, pageY: { value: pageY } });
  fireEvent(frame(), event);
}

it.each<[string, ToastOptions['position'], number, boolean]>([
  ['up from the top', 'top', -5, false],
  ['down from the top', 'top', 50, true],
  ['nowhere', 'top', 0, true],
  ['down from the bottom', 'bottom', 5, false],
])('pushed %s', (_, position, way, staysUp) => {
  show({ text: 'Bir', position });
  // The window has no height here.
  const start = position === 'top' ? 100 : -100;
  mouse('mouseDown', start);
  mouse('mouseMove', start + way);
  mouse('mouseUp', start + way);
  expect(isUp()).toBe(staysUp);
  expect(hostOnHide).toHaveBeenCalledTimes(staysUp ? 0 : 1);
});

it('leaves taps to what it covers', () => {
  show({ text: 'Bir' });
  expect(getComputedStyle(frame()).pointerEvents).toBe('none');
});

const failure = (message?: string) =>
  new AxiosError('', '', undefined, undefined, {
    data: { message },
    status: 400,
    statusText: '',
    headers: {},
    config: {} as never,
  });
const unexpected = 'Beklenmeyen bir hata oluştu.';

it.each([
  ['a failure that the texts don’t know', failure('NotKnown'), unexpected, 'NotKnown'],
  ['a failure without a name', failure(), unexpected, unexpected],
  ['a lost connection', new AxiosError('Network Error'), unexpected, unexpected],
  ['an error of our own', new Error('bug'), unexpected, ''],
])('tells about %s', (_, error, text, walletText) => {
  const isOurs = !(error instanceof AxiosError);
  act(() => void expect(showWalletBackendToast(error)).toBe(!isOurs));
  expect(frame().textContent).toBe(walletText);
  act(() => void expect(showBackEndToast(error)).toBe(!isOurs));
  expect(frame().textContent).toBe(text);
});
