import { RequestMethodEnum, VirtualCardEndpointEnum } from '#/services/endpoints/endpoints';
import { settle } from '#/services/http/answer';
import { isRecord } from '#/services/http/answerShape';
import { answerQuery, changeAnswer, fetchAnswer, refreshAnswer } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { useWalletCall, type WalletCallbacks } from './walletCall';
import { walletKeyFactory } from './walletKeyFactory';

/** The prepaid card that spends from the e-money wallet. */
export interface VirtualCard {
  /** The card's number, masked. */
  mediaIdentifier?: string;
  /** When it expires, as it is shown. */
  mediaDetails?: string;
  /** Names the card in every call about it. */
  jsonConfig?: { cardNo: string };
  status?: string;
  /** Records may lack the wallet or its owner. */
  walletInfo?: {
    totalBalance?: number;
    userKycInfo?: { firstName?: string; lastName?: string };
  };
}

export const virtualCards = answerQuery<{ results?: VirtualCard[] } | null>({
  queryKey: walletKeyFactory.getVeskopayCardList(),
  path: VirtualCardEndpointEnum.virtualCard,
});

export const useVeskopayCardListQuery = ({ enabled }: { enabled: boolean }) =>
  useFetchByQuery({ ...virtualCards, enabled });

export interface VirtualCardInfo {
  /** In lira. */
  monthlyMaxAmount?: number;
  /** Orders by mail and telephone. */
  authMoto?: boolean;
  authInt?: boolean;
  isActive?: boolean;
}

/** All cards share one cache entry: screens ask again when they gain focus. */
const virtualCardInfo = (cardNumber: string) =>
  answerQuery<VirtualCardInfo>({
    queryKey: walletKeyFactory.getVeskopayCardInfo(),
    method: RequestMethodEnum.POST,
    path: VirtualCardEndpointEnum.virtualCardInfo,
    params: { CardNo: cardNumber },
    accepts: isRecord,
  });

export const useVeskopayCardInfoQuery = (cardNumber: string) =>
  useFetchByQuery({ ...virtualCardInfo(cardNumber), enabled: cardNumber !== '' });

/** Changes one of the card's settings. Without an answer, the card itself tells whether that was done. */
export async function changeVirtualCard(
  cardNumber: string,
  change: VirtualCardInfo,
  send: () => Promise<unknown>,
): Promise<void> {
  const info = virtualCardInfo(cardNumber);
  const isDone = (now: VirtualCardInfo) =>
    Object.entries(change).every(([name, value]) => Reflect.get(now, name) === value);
  await settle(send, async () => isDone(await fetchAnswer(info)));
  changeAnswer(info, (now) => ({ ...now, ...change }));
}

interface CreateVirtualCardBody {
  walletNumber?: string;
  accountType: '1';
  currencyCode: 'TRY';
  productCode: 'SANAL';
}

/** A refusal of this call, and of the next two, gives its reason in `data.message`. */
export const useCreateVeskopayCardMutation = () =>
  useFetchByMutation<unknown, CreateVirtualCardBody>({
    method: RequestMethodEnum.POST,
    path: VirtualCardEndpointEnum.virtualCardCreate,
    mutationKey: walletKeyFactory.craeteVeskopayCard(),
    onSettled: () => refreshAnswer(virtualCards),
  });

interface VirtualCardBody {
  walletNumber?: string;
  cardNo: string;
}

/** Switches the card to the other state than the one it is in now. */
export const useWalletVirtualCardSetStatusMutation = ({
  isActive,
  ...callbacks
}: WalletCallbacks<unknown> & {
  isActive: boolean | undefined;
}) =>
  useWalletCall<unknown, VirtualCardBody>({
    ...callbacks,
    path: isActive
      ? VirtualCardEndpointEnum.virtualCardSetPassive
      : VirtualCardEndpointEnum.virtualCardSetActive,
    mutationKey: walletKeyFactory.walletVirtualCardSetStatus(),
  });

export interface VirtualCardLimitsBody extends VirtualCardBody {
  authEcom: true;
  authMoto: boolean;
  authContactless: true;
  authInt: boolean;
  setLimit: true;
  dailyMaxAmount: number;
  weeklyMaxAmount: number;
  monthlyMaxAmount: number;
  yearlyMaxAmount: number;
}

export const useWalletVirtualCardSetLimitsMutation = () =>
  useFetchByMutation<unknown, VirtualCardLimitsBody>({
    method: RequestMethodEnum.POST,
    path: VirtualCardEndpointEnum.virtualCardSetLimit,
    mutationKey: walletKeyFactory.walletVirtualCardSetLimits(),
  });
