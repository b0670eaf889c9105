import { act, fireEvent, render, screen } from '@testing-library/react';

import { recorded } from '#/platform/recorder';
import { currentMerchant } from '#/services/channel/merchant';
import { fullStoryEnabled } from '#/services/query/appState';

import { press } from '#test/press';
import { Popup } from './Popup';
import type { PopupOptions } from './popupOptions';

beforeEach(() => {
  jest.useFakeTimers();
  fullStoryEnabled.write(true);
  render(<Popup />);
});

const show = (options: PopupOptions) => act(() => Popup.show(options));
const hide = () => act(() => Popup.hide());
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const field = () => screen.getByPlaceholderText<HTMLInputElement>('Kod');
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
const events = async () => {
  await act(async () => undefined);
  return recorded('sessionRecording', 'event').map(({ values }) => values);
};

const question: PopupOptions = {
  title: 'Emin misin?',
  primaryButtonText: 'Evet',
  onPressPrimaryButton: () => undefined,
};

it('keeps a popup that was shown while the last one faded', () => {
  show(question);
  hide();
  wait(100);
  show({ ...question, title: 'Gerçekten mi?' });
  wait(5000);

  expect(screen.getByText('Gerçekten mi?')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Evet' })).toBeTruthy();

  hide();
  wait(5000);
  expect(screen.queryByText('Gerçekten mi?')).toBeNull();
});

it('closes only the question that was meant, once another has taken its place', () => {
  const update = { ...question, title: 'Yenilendik!' };
  show(question);
  show(update);
  act(() => Popup.hide(question));
  wait(5000);
  expect(screen.getByText('Yenilendik!')).toBeTruthy();

  act(() => Popup.hide(update));
  wait(5000);
  expect(screen.queryByText('Yenilendik!')).toBeNull();
});

it('replaces everything but the typed text, which belongs to one opening', () => {
  const onChangeText = jest.fn();
  const code = { onChangeText, placeholder: 'Kod' };
  show({ ...question, ...code });
  type('YAZ25');
  expect(onChangeText).toHaveBeenCalledWith('YAZ25');

  show({ ...code, inputErrorText: 'Kod geçersiz.' });
  expect(field().value).toBe('YAZ25');
  expect(screen.queryByRole('button')).toBeNull();

  hide();
  show(code);
  expect(field().value).toBe('');
});

it('reports what it shows and what is pressed, and stays open', async () => {
  act(() => currentMerchant.write('Pickup'));
  const onPress = jest.fn();
  show({ ...question, onPressPrimaryButton: onPress });
  // The same one, such as with another letter typed in it.
  show({ ...question, onPressPrimaryButton: onPress });
  show({ ...question, onPressPrimaryButton: onPress, title: '' });
  show({ ...question, onPressPrimaryButton: onPress });
  await press('Evet');

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Emin misin?')).toBeTruthy();
  const seen = expect.objectContaining({ usage_type: 'Pikaro', popup_title: 'Emin misin?' });
  expect(await events()).toEqual([
    ['view_popup', seen],
    ['view_popup', seen],
    ['click_popup', expect.objectContaining({ clicked_popup_button: 'Evet' })],
  ]);
});

it('has room for two buttons side by side', () => {
  const buttons = {
    ...question,
    secondaryButtonText: 'Hayır',
    onPressSecondaryButton: () => undefined,
    tertiaryButtonText: 'Sonra',
    onPressTertiaryButton: () => undefined,
  };
  const labels = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

  show(buttons);
  expect(labels()).toEqual(['Evet', 'Hayır', 'Sonra']);
  show({ ...buttons, buttonGrid: 'horizontal' });
  expect(labels()).toEqual(['Evet', 'Hayır']);
});

it('carries its veil over to the next popup until a popup is gone', () => {
  const isVeiled = () => screen.queryByTestId('loading') !== null;
  show(question);
  act(() => Popup.showLoading());
  hide();
  show(question);
  expect(isVeiled()).toBe(true);

  hide();
  wait(5000);
  show(question);
  expect(isVeiled()).toBe(false);
});

it('tells who waits for an answer that there will be none, once, and only then', async () => {
  const onUnanswered = jest.fn();
  const asked = { ...question, onUnanswered };
  show(asked);
  show({ ...asked, inputErrorText: 'Kod geçersiz.' });
  await press('Evet');
  hide();
  expect(onUnanswered).not.toHaveBeenCalled();

  show(asked);
  show(question);
  expect(onUnanswered).toHaveBeenCalledTimes(1);
  hide();
  expect(onUnanswered).toHaveBeenCalledTimes(1);

  show(asked);
  hide();
  expect(onUnanswered).toHaveBeenCalledTimes(2);
});
