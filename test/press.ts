import { act, fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { settled } from './render';

type Name = string | RegExp;

/** It comes down on what is switched off, too, and its time passes also where the test has stopped the clock. */
const finger = userEvent.setup({
  pointerEventsCheck: 0,
  advanceTimers: async (time) => {
    if ('clock' in setTimeout) await jest.advanceTimersByTimeAsync(time);
  },
});

/** What has this name and lies on top. Pages beneath stay mounted, and may hold the same. */
export async function onTop(name: Name, role = 'button'): Promise<HTMLElement> {
  const found = await screen.findAllByRole(role, { name });
  return found.at(-1) as HTMLElement;
}

/** Presses as people do, once it is there. What follows at once has happened before the test goes on. */
export async function press(name: Name, role = 'button'): Promise<void> {
  await finger.click(await onTop(name, role));
  await act(async () => undefined);
}

/** So quickly that the page isn't drawn between the two. */
export async function pressTwice(name: Name, role = 'button'): Promise<void> {
  const pressed = await onTop(name, role);
  fireEvent.click(pressed);
  fireEvent.click(pressed);
  await act(async () => undefined);
}

/** Writes into a field, in place of what stands there. */
export async function fill(label: Name, text: string): Promise<void> {
  const fields = await screen.findAllByLabelText(label);
  fireEvent.change(fields.at(-1) as HTMLElement, { target: { value: text } });
}

/** The same, until the back end has answered all that follows. */
export async function pressAndSettle(name: Name, role = 'button'): Promise<void> {
  await press(name, role);
  await settled();
}
