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
  earnedPickCount: number;
  pickImage?: { url: string };
  wonImage?: { url: string };
  /** How many of the gift the user has collected so far. */
  earnedGiftCount: number;
  earnedGiftText: string;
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
