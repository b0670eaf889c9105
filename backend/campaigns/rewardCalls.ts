/*
 * Answers the calls about rewards: the id of the earning campaign, the stamp cards, the trade of a
 * full card and the progress towards the monthly spending gift. The reads are open to guests, who
 * get empty or zero values, while the trade needs a signed-in user. Stamps and spending are read
 * from the world on each call, so nothing is kept here.
 */
import type {
  EatToEarnInfo,
  SpendAndWinCampaign,
  UserGamification,
} from '../../src/features/campaigns/data/gamification';
import { userIdOf } from '../accounts/sessions';
import { call, refuse } from '../core/call';
import { SPENDING } from '../orders/rewards';
import { CAMPAIGN_IDS } from './seed';

const MERCHANT = 'mv/merchant/api/v1';

export const rewardCalls = [
  call('GET', `${MERCHANT}/tenant/eat-to-earn`, 'guest', (): EatToEarnInfo => {
    return { campaignId: CAMPAIGN_IDS.eatAndWin };
  }),

  call(
    'GET',
    `${MERCHANT}/gamification/get-user-gamifications`,
    'guest',
    ({ world, session, query }): UserGamification => {
      const userId = userIdOf(session);
      return {
        yummyGifts: userId ? world.stampCards.of(userId, query.text('salesChannelId')) : [],
      };
    },
  ),

  call(
    'POST',
    `${MERCHANT}/gamification/upsert-user-gamification-benefit`,
    'user',
    ({ world, session, body }) => {
      const { stampCards } = world;
      const channel = body.text('salesChannelId');
      // Collecting changes the card at once: a full one goes back to 0 stamps and gains a gift, so
      // an immediate repeat is refused. The channel must be the one where the stamps were earned,
      // since each channel counts separately.
      const isFull = stampCards.collect(session.userId, channel, body.text('campaignId'));
      return isFull ? true : refuse(400, 'GiftIsNotComplete');
    },
  ),

  call(
    'GET',
    `${MERCHANT}/customer-campaigns/earn-as-you-spend`,
    'guest',
    ({ world, session }): SpendAndWinCampaign => {
      const userId = userIdOf(session);
      const spent = userId ? world.orders.spentThisMonth(userId) : 0;
      // Spending beyond the target must still count as completed. With a target of 1000 and 1200
      // spent, the difference of -200 becomes 0, which the checks below compare with.
      const left = Math.max(0, SPENDING.target - spent);
      return {
        campaignId: CAMPAIGN_IDS.spendAndWin,
        showWidget: userId !== undefined,
        title: 'Harcadıkça Kazan',
        subTitle: `Ay içinde ${SPENDING.target} TL’lik sipariş ver, ${SPENDING.gift} VP kazan.`,
        spentAmonut: spent,
        targetTotalAmount: SPENDING.target,
        gift: `${SPENDING.gift} VP`,
        campaignCompleted: left === 0,
        footerText: left === 0 ? 'Tebrikler, hediyeni kazandın!' : `Hediyene ${left} TL kaldı.`,
      };
    },
  ),
];
