import { withQuery } from '#/services/endpoints/apiPath';
import {
  GetEatAndEarn,
  RequestMethodEnum,
  UserGamificationEnum,
} from '#/services/endpoints/endpoints';
import { showable } from '#/services/http/answerShape';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

/** The user's stamp cards in one channel. */
export interface UserGamification {
  yummyGifts?: YummyGift[];
}

/** A gift that is earned stamp by stamp. It can be collected once every stamp is there. */
export interface YummyGift {
  id: string;
  /** Names the stamp card when the gift is collected. */
  campaignId: string;
  /** The customer campaign that tells about it. */
  campaignOffer?: { id: string };
  title?: string;
  description?: string;
  /** The stamps that the gift needs, and those that the user has. */
  pickCount: number;
  earnedPickCount?: number;
  pickImage?: { url: string };
  wonImage?: { url: string };
  /** How many of the gift the user has collected so far. */
  earnedGiftCount?: number;
  earnedGiftText?: string;
}

/** How far the user's spending has come in a campaign that rewards it. */
export interface SpendAndWinCampaign {
  campaignId?: string;
  showWidget?: boolean;
  title?: string;
  subTitle?: string;
  /** The back end spells it so. */
  spentAmonut?: number;
  targetTotalAmount?: number;
  gift?: string;
  campaignCompleted?: boolean;
  footerText?: string;
}

/** Which campaign stands behind the reward ladder. */
export interface EatToEarnInfo {
  campaignId?: string;
}

export const GET_USER_GAMIFICATION = 'GET_USER_GAMIFICATION';
export const UPSERT_USER_BENEFIT = 'UPSERT_USER_BENEFIT';
export const SPEND_AND_WIN = 'SPEND_AND_WIN';
export const EAT_AND_EARN_KEY = 'EAT_AND_EARN_KEY';

export const yummyGiftKeyFactory = {
  all: [GET_USER_GAMIFICATION],
  getUserGamification: (salesChannelId = '') => [
    GET_USER_GAMIFICATION,
    GET_USER_GAMIFICATION,
    salesChannelId,
  ],
  upsertUserBenetif: () => [UPSERT_USER_BENEFIT],
};

/** An answer younger than this, in milliseconds, serves the next page too. */
const FRESH = 2000;

export const useGetUserGamification = ({ salesChannelId }: { salesChannelId?: string }) =>
  useFetchByQuery<UserGamification>({
    queryKey: yummyGiftKeyFactory.getUserGamification(salesChannelId),
    path: withQuery(UserGamificationEnum.getUserGamification, { salesChannelId }),
    enabled: Boolean(salesChannelId),
    staleTime: FRESH,
    select: ({ data, ...body }) => ({
      ...body,
      data: { yummyGifts: showable(data?.yummyGifts, ['id', 'campaignId', 'pickCount']) },
    }),
  });

/** Gives the user the gift of a full stamp card. */
export const useUpsertGamificationBenefit = () =>
  useFetchByMutation<unknown, { campaignId: string; salesChannelId?: string }>({
    mutationKey: yummyGiftKeyFactory.upsertUserBenetif(),
    method: RequestMethodEnum.POST,
    path: UserGamificationEnum.upsertUserBenefit,
  });

export const spendAndWinFactory = {
  getSpendAndWin: (salesChannelId: string) => [SPEND_AND_WIN, salesChannelId],
};

export const useSpendAndWin = ({ salesChannelId = '' }: { salesChannelId?: string }) =>
  useFetchByQuery<SpendAndWinCampaign>({
    queryKey: spendAndWinFactory.getSpendAndWin(salesChannelId),
    path: withQuery(GetEatAndEarn.getSpendAndWin, { salesChannelId }),
  });

export const eatAndEarnFactory = { getEatAndEarn: () => [EAT_AND_EARN_KEY] };

export const useGetEatAndEarn = () =>
  useFetchByQuery<EatToEarnInfo>({
    queryKey: eatAndEarnFactory.getEatAndEarn(),
    path: GetEatAndEarn.getEatAndEarn,
  });
