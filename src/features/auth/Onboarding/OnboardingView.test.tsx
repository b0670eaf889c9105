import { act, fireEvent, screen } from '@testing-library/react';

import { recorded } from '#/platform/recorder';
import { fullStoryEnabled } from '#/services/query/appState';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { OnboardingView } from './OnboardingView';

const WIDTH = 390;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(WIDTH);
  fireEvent(window, new Event('resize'));
});

/** How the pages report their way to a position, in shares of a page. */
function scroll(...positions: number[]) {
  const pages = screen.getByTestId('onboarding-pages');
  for (const position of positions) {
    Object.assign(pages, { scrollLeft: position * WIDTH });
    fireEvent.scroll(pages);
    act(() => jest.advanceTimersByTime(20));
  }
}

test('each opening of the second page counts once, however it is opened', async () => {
  fullStoryEnabled.write(true);
  const onPress = jest.fn();
  renderWithApp(<OnboardingView onPress={onPress} />);
  const goOn = () => press('Devam Et');

  await goOn();
  scroll(0.0005, 0.5, 1);
  expect(screen.queryByRole('button', { name: 'Kapat' })).toBeNull();
  scroll(0.5, 0.0005, 0);
  await press('Kapat');
  scroll(0.0005, 1);
  expect(onPress).not.toHaveBeenCalled();
  await goOn();
  await goOn();
  expect(onPress).toHaveBeenCalledTimes(1);

  await act(async () => undefined);
  expect(recorded('sessionRecording').map(({ values }) => values)).toEqual([
    ['onboarding_next_click', { step: 1 }],
    ['onboarding_skip', { step: 2 }],
    ['onboarding_success', {}],
  ]);
});
