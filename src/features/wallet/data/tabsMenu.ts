import { translate } from '#/i18n/translate';

import { WalletDirectionEnum } from './walletEnums';

export interface WalletTab {
  id: WalletDirectionEnum;
  label: string;
}

const ALL: WalletTab = { id: WalletDirectionEnum.ALL, label: translate('wallet.tabs.item1') };

/** The directions by which the history can be seen; the first one is chosen at the start. */
export const tabsMenu: [WalletTab, ...WalletTab[]] = [
  ALL,
  { id: WalletDirectionEnum.INCOMING, label: translate('wallet.tabs.item2') },
  { id: WalletDirectionEnum.OUTGOING, label: translate('wallet.tabs.item3') },
];
