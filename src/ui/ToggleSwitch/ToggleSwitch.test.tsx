/*
 * Checks what a switch asks for: presses and keys through the rendered component, drags through
 * requestedByDrag alone. One mock receives the requests and is emptied before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Platform } from 'react-native';

import { requestedByDrag } from './requestedByDrag';
import { ToggleSwitch } from './ToggleSwitch';

const onToggle = jest.fn();
beforeEach(() => onToggle.mockClear());

it.each(['baseToggleSwitch', 'toggleSwitchWithIcons'] as const)(
  'asks for the opposite when a %s is pressed, by key too, unless it is disabled',
  async (type) => {
    const user = userEvent.setup();
    const props = { type, onToggle, accessibilityLabel: 'SMS' };
    const { rerender } = render(<ToggleSwitch {...props} checked />);
    const control = screen.getByRole('switch', { name: 'SMS', checked: true });

    await user.click(control);
    await user.keyboard(' ');
    await user.keyboard('{Enter}');
    // The answer is false each time, not alternating, because `checked` stays true: nothing here
    // feeds the request back.
    expect(onToggle.mock.calls).toEqual([[false], [false], [false]]);

    rerender(<ToggleSwitch {...props} checked disable />);
    fireEvent.click(control);
    // Still the three calls from above, so the disabled press added none.
    expect(onToggle).toHaveBeenCalledTimes(3);
  },
);

it('asks for the pressed half, also for the selected one and when disabled', () => {
  render(
    <ToggleSwitch
      type="segmentControl"
      checked
      disable
      onToggle={onToggle}
      leftText="Kampanyalar"
      rightText="Kuponlar"
      leftIcon=""
    />,
  );
  fireEvent.click(screen.getByRole('tab', { name: 'Kampanyalar', selected: false }));
  fireEvent.click(screen.getByRole('tab', { name: 'Kuponlar', selected: true }));
  expect(onToggle.mock.calls).toEqual([[false], [true]]);
});

// At a width of 300 a fifth is 60 and the middle 150. By distance 70 is enough and 30 isn't; by
// the place of lifting 250 is right and 90 left. So each pair of numbers gives opposite answers on
// the two systems.
it.each([
  ['a move to the right of more than a fifth', 'ios', { distance: 70, end: 90 }, true],
  ['a shorter one, even within the right half', 'ios', { distance: 30, end: 250 }, false],
  ['the half where the finger was lifted', 'android', { distance: 30, end: 250 }, true],
  ['the same after a long move', 'android', { distance: 70, end: 90 }, false],
] as const)('takes %s on %s', (_, os, drag, isRight) => {
  jest.replaceProperty(Platform, 'OS', os);
  expect(requestedByDrag({ ...drag, width: 300 })).toBe(isRight);
  jest.restoreAllMocks();
});
