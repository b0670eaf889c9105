import { createContext, type PropsWithChildren, useContext, useState } from 'react';

import { type Merchant, useGetMerchant } from '#/services/channel/merchant';
import { MerchantLook } from '#/services/channel/merchantLook';

import type { ColorName } from './colors';

export const merchantColor = {
  [MerchantLook.delivery]: 'brand-red',
  [MerchantLook.pickup]: 'brand-blue',
} as const satisfies Record<MerchantLook, ColorName>;

export type ThemeColor = (typeof merchantColor)[MerchantLook];

export interface Theme {
  merchant: MerchantLook;
  /** Shows a channel's look without changing the current channel, until that one changes. */
  toggleMerchant: (merchant: MerchantLook) => MerchantLook;
  themeColor: ThemeColor;
}

export const ThemeContext = createContext<Theme>({
  merchant: MerchantLook.delivery,
  toggleMerchant: (merchant) => merchant,
  themeColor: merchantColor[MerchantLook.delivery],
});

export const useTheme = () => useContext(ThemeContext);

/** Gives everything beneath it the look of the current channel. */
export function ThemeProvider({ children }: PropsWithChildren) {
  const channel = useGetMerchant();
  const [look, setLook] = useState({ channel, merchant: lookOf(channel) });
  if (look.channel !== channel) setLook({ channel, merchant: lookOf(channel) });

  const theme: Theme = {
    merchant: look.merchant,
    toggleMerchant: (merchant) => {
      setLook((current) => ({ ...current, merchant }));
      return merchant;
    },
    themeColor: merchantColor[look.merchant],
  };
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

const lookOf = (channel: Merchant) =>
  channel === 'Pickup' ? MerchantLook.pickup : MerchantLook.delivery;
