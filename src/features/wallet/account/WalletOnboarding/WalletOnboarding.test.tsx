import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { forgetRecorded, recorded } from '#/platform/recorder';
import { stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press, pressTwice } from '#test/press';

const events = () =>
  recorded('eventAnalytics', 'logEvent').map(({ values: [name, fields] }) => [name, fields]);

/** The environment has no sizes: this is what a browser tells of a page that has come into view. */
function showPage(step: number) {
  const pages = screen.getByTestId('onboarding-pages');
  pages.scrollLeft = (step - 1) * 390;
  Object.defineProperty(pages, 'offsetWidth', { configurable: true, value: 390 });
  act(() => void fireEvent.scroll(pages));
}

it('leads through its pages one by one, and into the wallet', async () => {
  await openScreen('WalletOnboarding', {}, { user: '1' });
  forgetRecorded();
  await pressTwice('Devam Et');
  expect(events()).toEqual([['wallet_onboarding_next', { step: 1 }]]);

  showPage(3);
  await press('Atla');
  await waitFor(() => expect(stack()).toBe('WalletMainTab'));
  expect(events()).toContainEqual(['wallet_onboarding_skip', { step: 3 }]);
});

it('gives way to whoever has opened it, then reports the end', async () => {
  const onCloseWalletOnbarding = jest.fn(() => expect(events()).toEqual([]));
  await openScreen('WalletOnboarding', { onCloseWalletOnbarding }, { user: '1' });
  showPage(5);
  forgetRecorded();
  // The icon at the top has the same name.
  await press('Kapat');
  expect(onCloseWalletOnbarding).toHaveBeenCalledTimes(1);
  expect(events()).toEqual([['wallet_onboarding_success', {}]]);
});
