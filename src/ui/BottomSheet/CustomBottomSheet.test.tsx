import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { layOut } from '#test/layOut';
import { renderWithApp } from '#test/render';

import type { BottomSheetModalProps } from './bottomSheetProps';
import { CustomBottomSheet } from './CustomBottomSheet';

beforeEach(() => {
  jest.useFakeTimers();
  renderWithApp(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <CustomBottomSheet />
    </SafeAreaInsetsContext>,
  );
});

const show = (sheet: BottomSheetModalProps) => act(() => CustomBottomSheet.show(sheet));
const hide = () => act(() => CustomBottomSheet.hide());
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const pullDown = () => {
  const backdrop = screen.getByTestId('sheet-backdrop');
  fireEvent.mouseDown(backdrop, { buttons: 1 });
  fireEvent.mouseUp(backdrop);
};
const sees = (text: string) => screen.queryByText(text) !== null;
const sheet = (name: string): BottomSheetModalProps => ({
  header: <Text>{`${name} header`}</Text>,
  children: <Text>{name}</Text>,
});

it('shows the header at once and the body when it rests, and replaces both in place', () => {
  show(sheet('A'));
  expect([sees('A header'), sees('A'), CustomBottomSheet.getState()]).toEqual([true, false, true]);
  wait(1000);
  expect([sees('A'), CustomBottomSheet.getState()]).toEqual([true, true]);

  show(sheet('B'));
  expect([sees('A header'), sees('B header'), sees('B')]).toEqual([false, true, true]);

  hide();
  expect(CustomBottomSheet.getState()).toBe(false);
  wait(1000);
  expect(sees('B header')).toBe(false);
});

it('keeps the space for a footer as long as one stays, then that of the phone’s own bar', () => {
  const footer = <Text testID="footer">Uygula</Text>;
  const spaceBelowBody = () => screen.getByText('Rows').parentElement?.style.paddingBottom;
  const showRows = (properties: BottomSheetModalProps) =>
    show({ children: <Text>Rows</Text>, ...properties });

  showRows({ footer });
  wait(1000);
  layOut(screen.getByTestId('footer').parentElement, { height: 80 });
  expect(spaceBelowBody()).toBe('80px');

  showRows({ footer });
  expect(spaceBelowBody()).toBe('80px');
  showRows({});
  expect(spaceBelowBody()).toBe('48px');
});

it('keeps the way to try again above the phone’s own bar when its content fails', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Faulty = () => {
    throw new Error('No such field');
  };
  show({ children: <Faulty /> });
  wait(1000);
  const retry = screen.getByRole('button', { name: 'Tekrar Dene' });
  expect(retry.closest('[style*="padding-bottom: 48px"]')).not.toBeNull();
  jest.restoreAllMocks();
});

it('goes away when it is hidden before it has opened', () => {
  show(sheet('A'));
  hide();
  wait(1000);
  expect([sees('A header'), CustomBottomSheet.getState()]).toEqual([false, false]);
});

it('never shows up when it is hidden before it is drawn', () => {
  const onClose = jest.fn();
  act(() => {
    CustomBottomSheet.show({ ...sheet('A'), onClose });
    CustomBottomSheet.hide();
  });
  expect([sees('A header'), CustomBottomSheet.getState()]).toEqual([false, false]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it.each([
  ['hidden', hide],
  ['pulled down', pullDown],
])('keeps a sheet that is shown while the %s one still slides out', (_, leave) => {
  const onClose = jest.fn();
  show({ ...sheet('A'), onClose });
  wait(1000);
  leave();
  wait(50);
  show(sheet('B'));
  wait(1000);

  expect([sees('B'), CustomBottomSheet.getState()]).toEqual([true, true]);
  expect(onClose).not.toHaveBeenCalled();
});

it('counts as up until its own close handler hides it', () => {
  const onClose = jest.fn();
  show({ ...sheet('A'), onClose });
  wait(1000);
  pullDown();
  wait(1000);
  expect(sees('A header')).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(CustomBottomSheet.getState()).toBe(true);

  hide();
  wait(1000);
  expect(CustomBottomSheet.getState()).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(1);

  show(sheet('B'));
  wait(1000);
  pullDown();
  wait(1000);
  expect(CustomBottomSheet.getState()).toBe(false);
});
