/*
 * Checks when the bubble shows, when it goes and which events are recorded. The helpers build the
 * same tooltip with a chosen visibility and time, and read back the recorded values. Comparing the
 * whole list, in order, also catches a report made twice.
 */
import { act, render, screen } from '@testing-library/react';

import { recorded } from '#/platform/recorder';
import { fullStoryEnabled } from '#/services/query/appState';

import { press } from '#test/press';
import { CustomText } from '../Text/Text';
import { Tooltip } from './Tooltip';

const tooltip = (visible: boolean, visibleTime?: number) => (
  <Tooltip
    visible={visible}
    visibleTime={visibleTime}
    position={{ top: 0 }}
    arrowPosition={{ top: -4 }}
    description="Giriş yap"
  >
    <CustomText>Profil</CustomText>
  </Tooltip>
);
const events = async () => {
  // An empty async act lets pending effects and promises settle before the record is read.
  await act(async () => undefined);
  return recorded('sessionRecording', 'event').map(({ values }) => values);
};
const parameters = { usage_type: 'Split', tooltip_content: 'Giriş yap' };

beforeEach(() => fullStoryEnabled.write(true));

it('reports once when it is mounted, even without its bubble', async () => {
  const { rerender } = render(tooltip(false));
  rerender(tooltip(true));
  expect(screen.queryByText('Giriş yap')).toBeNull();
  expect(screen.getByText('Profil')).toBeTruthy();
  expect(await events()).toEqual([['view_tooltip', parameters]]);
});

it('closes its bubble for good', async () => {
  const { rerender } = render(tooltip(true));
  await press('Kapat');
  // Closing lives in the component's own state, which new props don't touch.
  rerender(tooltip(true));
  expect(screen.queryByText('Giriş yap')).toBeNull();
  expect(await events()).toEqual([
    ['view_tooltip', parameters],
    ['tooltip_closed', parameters],
  ]);
});

it('closes its bubble by itself when its time is up', async () => {
  jest.useFakeTimers();
  render(tooltip(true, 5000));
  // One millisecond short of 5000 the bubble still stands, and the next one closes it.
  act(() => jest.advanceTimersByTime(4999));
  expect(screen.getByText('Giriş yap')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('Giriş yap')).toBeNull();
  jest.useRealTimers();
});
