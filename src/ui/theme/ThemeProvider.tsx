import { createContext, type PropsWithChildren, useContext, useState } from 'react';

import { type Merchant, useGetMerchant } from '#/services/channel/merchant';
import { MerchantEnum } from '#/services/channel/merchantLook';

import type { ColorName } from './colors';

export const merchantColor = {
  [MerchantEnum.delivery]: 'brand-red',
  [MerchantEnum.pickup]: 'brand-blue',
} as const satisfies Record<MerchantEnum, ColorName>;

export type ThemeColor = (typeof merchantColor)[MerchantEnum];

export interface Theme {
  merchant: MerchantEnum;
  /** Shows a channel's look without changing the current channel, until that one changes. */
  toggleMerchant: (merchant: MerchantEnum) => MerchantEnum;
  themeColor: ThemeColor;
}

export const ThemeContext = createContext<Theme>({
  merchant: MerchantEnum.delivery,
  toggleMerchant: (merchant) => merchant,
  themeColor: merchantColor[MerchantEnum.delivery],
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
  channel === 'Pickup' ? MerchantEnum.pickup : MerchantEnum.delivery;
