import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';

import { OTPInput } from './OTPInput';

beforeEach(() => jest.useFakeTimers());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const boxes = () => screen.getAllByRole<HTMLInputElement>('textbox');
const shown = () =>
  boxes()
    .map(({ value }) => value || '_')
    .join('');
const focused = () => boxes().findIndex((box) => box === document.activeElement);

/** The row with an owner that keeps the code, as screens do. */
function open(code = '') {
  const reports: string[] = [];
  const Owner = () => {
    const [value, setValue] = useState(code);
    const keep = (next: string) => {
      reports.push(next);
      setValue(next);
    };
    return <OTPInput value={value} onChangeText={keep} restartOtpListener />;
  };
  render(<Owner />);
  return { last: () => reports.at(-1) };
}

const paste = (index: number, text: string) => {
  fireEvent.change(boxes()[index]!, { target: { value: text } });
  act(() => jest.advanceTimersByTime(100));
};

test('typing, correcting in the middle and deleting back', async () => {
  const { last } = open();
  act(() => jest.advanceTimersByTime(600));
  expect(focused()).toBe(0);

  await user.keyboard('123456');
  expect([shown(), last(), focused()]).toEqual(['123456', '123456', -1]);

  await user.click(boxes()[2]!);
  await user.keyboard('{Backspace}');
  expect([shown(), last(), focused()]).toEqual(['12_456', '12456', 1]);

  await user.click(boxes()[2]!);
  await user.keyboard('{Backspace}');
  expect([shown(), focused()]).toEqual(['12_456', 1]);

  await user.keyboard('x');
  expect([shown(), last(), focused()]).toEqual(['1__456', '1456', 0]);
});

test('the row leaves the focus where it is once its code has been entered', async () => {
  open();
  await user.click(boxes()[0]!);
  await user.keyboard('123456');
  act(() => jest.advanceTimersByTime(600));
  expect([shown(), focused()]).toEqual(['123456', -1]);
});

test.each([
  [0, '123 - 456', '123456', 5],
  [2, '12345678', '__1234', 5],
  [1, '12', '_12___', 3],
])('a paste into box %i', (index, text, row, focus) => {
  const { last } = open();
  paste(index, text);
  expect([shown(), last(), focused()]).toEqual([row, row.replaceAll('_', ''), focus]);
});

test('a whole code takes the place of a full row, and a digit that of another', async () => {
  const { last } = open('111111');
  paste(3, '24 68 02');
  expect([shown(), last()]).toEqual(['246802', '246802']);
  paste(1, '45');
  expect(shown()).toBe('256802');
});

test('what is typed while a paste settles follows it', () => {
  const { last } = open();
  fireEvent.change(boxes()[0]!, { target: { value: '12' } });
  paste(1, '3');
  expect([shown(), last()]).toEqual(['123___', '123']);
});

test('no digit gets lost that is typed before the focus has moved on', () => {
  const { last } = open();
  fireEvent.change(boxes()[0]!, { target: { value: '1' } });
  paste(0, '12');
  expect([shown(), last(), focused()]).toEqual(['12____', '12', 2]);
});

test('a message fills the boxes with its first six digits in a row', async () => {
  const { last } = open('9');
  const arrive = (detail: string) =>
    act(() => window.dispatchEvent(new CustomEvent('sms', { detail })));

  await arrive('Kodun 12345');
  expect(shown()).toBe('9_____');
  await arrive('12 Mart: kodun 135790, numaran 246802. Ab3dE');
  expect([shown(), last(), focused()]).toEqual(['135790', '135790', 5]);
});
