import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import { press } from '#test/press';
import { Icon } from '../Icon/Icon';
import { type ColorName, colors } from '../theme/colors';
import { Input, type InputHandle } from './Input';
import { getColorsByVariant } from './inputColors';

const field = () => screen.getByLabelText<HTMLInputElement>('Not');

it('takes over new texts of its owner, but is emptied only by the person', async () => {
  const onChangeText = jest.fn();
  const input = (value: string) => <Input label="Not" value={value} onChangeText={onChangeText} />;
  const { rerender } = render(input('0'));

  rerender(input(''));
  expect(field().value).toBe('0');

  rerender(input('Zile basma'));
  expect(field().value).toBe('Zile basma');

  expect(screen.queryByLabelText('Temizle')).toBeNull();
  await userEvent.click(field());
  await userEvent.click(screen.getByLabelText('Temizle'));
  expect(field().value).toBe('');
  expect(onChangeText.mock.calls).toEqual([['']]);
  expect(document.activeElement).toBe(field());
});

it('says aloud that it is empty and may not be, where only its frame turns red', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const { rerender } = render(<Input label="Not" />);
  expect(say).not.toHaveBeenCalled();
  rerender(<Input label="Not" isError helpText="" />);
  expect(say.mock.calls).toEqual([['Not, Zorunlu Alan']]);
});

it('opens a picker in place of the keyboard, and lets the picker drive it', async () => {
  const onPress = jest.fn();
  const onChangeText = jest.fn();
  const handle = createRef<InputHandle>();
  const picker = (disabled: boolean) => (
    <Input
      ref={handle}
      label="Doğum Tarihi"
      inputType="datepicker"
      editable={false}
      disabled={disabled}
      onPressInputField={onPress}
      onChangeText={onChangeText}
    />
  );
  const { rerender } = render(picker(false));

  await press('Doğum Tarihi');
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => handle.current?.onChangeText('01.02.1990'));
  expect(onChangeText).toHaveBeenCalledWith('01.02.1990');
  const filled = screen.getByRole('button', { name: 'Doğum Tarihi, 01.02.1990' });

  rerender(picker(true));
  fireEvent.click(filled);
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('keeps the text of a disabled field, and the controls in it usable', async () => {
  const onCopy = jest.fn();
  const copy = () => <Icon source="copy" accessibilityLabel="Kopyala" onPress={onCopy} />;
  render(<Input label="Not" value="TR12" disabled rightIcon={copy} />);

  await userEvent.type(field(), '3');
  expect(field().value).toBe('TR12');

  const button = screen.getByRole('button', { name: 'Kopyala' });
  await userEvent.click(button);
  expect(onCopy).toHaveBeenCalledTimes(1);
  expect(button.closest('[aria-disabled="true"]')).toBeNull();
});

it.each<[string, Parameters<typeof getColorsByVariant>, ColorName]>([
  ['a read-only typed field, whatever is wrong', [true, true, false, 'input'], 'BW-disable'],
  ['an error before the focus', [true, true, true, 'input'], 'red-chilipepper'],
  ['an open picker', [true, false, false, 'datepicker'], 'blue-ocean'],
  ['a picker at rest', [false, false, false, 'dropdown'], 'BW-disable'],
])('colours %s', (_, state, border) => {
  expect(getColorsByVariant(...state).borderColor).toBe(colors[border]);
});
