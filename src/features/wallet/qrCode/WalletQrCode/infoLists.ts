import { type TextKey, translate } from '#/i18n/translate';

export interface InfoStep {
  name: string;
}

const steps = (...keys: TextKey[]): InfoStep[] => keys.map((key) => ({ name: translate(key) }));

/** How a code is used at the till, with a wallet. */
export const groupInfoList = steps(
  'wallet.qrcode.generate.info.list1',
  'wallet.qrcode.generate.info.list2',
  'wallet.qrcode.generate.info.list3',
);

export const groupInfoUnWalletList = steps(
  'wallet.qrcode.generate.info.unwallet.list1',
  'wallet.qrcode.generate.info.unwallet.list2',
  'wallet.qrcode.generate.info.unwallet.list3',
);

/** How an order is taken out of a smart box. */
export const groupInfoListSmartBox = steps(
  'wallet.qrcode.generate.info.smartBox.list1',
  'wallet.qrcode.generate.info.smartBox.list2',
  'wallet.qrcode.generate.info.smartBox.list3',
);
