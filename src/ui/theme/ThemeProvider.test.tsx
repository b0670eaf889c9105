import { act, renderHook } from '@testing-library/react';

import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { MerchantLook } from '#/services/channel/merchantLook';

import { ThemeProvider, useTheme } from './ThemeProvider';

const renderTheme = () => renderHook(useTheme, { wrapper: ThemeProvider }).result;
const choose = (channel: Merchant) => act(() => currentMerchant.write(channel));

it('follows the current channel: only take-away is blue', () => {
  const theme = renderTheme();
  expect(theme.current.themeColor).toBe('brand-red');

  choose('Pickup');
  expect(theme.current.themeColor).toBe('brand-blue');

  choose('QR');
  expect(theme.current.themeColor).toBe('brand-red');
});

it('keeps a look that a screen has chosen until the channel becomes another', () => {
  const theme = renderTheme();
  act(() => void theme.current.toggleMerchant(MerchantLook.pickup));
  expect(theme.current.themeColor).toBe('brand-blue');

  choose('Split');
  expect(theme.current.themeColor).toBe('brand-blue');

  choose('Delivery');
  expect(theme.current.themeColor).toBe('brand-red');

  choose('Split');
  expect(theme.current.themeColor).toBe('brand-red');
});
