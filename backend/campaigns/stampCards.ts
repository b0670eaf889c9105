import type { YummyGift } from '../../src/features/campaigns/data/gamification';
import { CAMPAIGN_IDS } from './seed';

/** A card of one brand that gets a stamp with every order. */
interface StampCard extends Omit<YummyGift, 'earnedPickCount' | 'earnedGiftCount'> {
  brandId: string;
}

const CARDS: StampCard[] = [
  {
    id: '1',
    campaignId: '901',
    campaignOffer: { id: CAMPAIGN_IDS.coffeeCard },
    brandId: 'fincan-sokagi',
    title: 'Damga Kartların',
    description: 'Fincan Sokağı’ndan beş sipariş ver, bir kahve bizden.',
    pickCount: 5,
    pickImage: { url: 'picture:gifts/stamp-coffee.png' },
    wonImage: { url: 'picture:gifts/prize-coffee.png' },
    earnedGiftText: 'Kahve',
  },
  {
    id: '2',
    campaignId: '902',
    campaignOffer: { id: CAMPAIGN_IDS.burgerCard },
    brandId: 'tombul-burger',
    title: 'Damga Kartların',
    description: 'Tombul Burger’den üç sipariş ver, bir burger bizden.',
    pickCount: 3,
    pickImage: { url: 'picture:gifts/stamp-burger.png' },
    wonImage: { url: 'picture:gifts/prize-burger.png' },
    earnedGiftText: 'Hamburger',
  },
];

/** Who has how many stamps. Every channel has cards of its own. */
export class StampCards {
  private readonly earned = new Map<string, { stamps: number; gifts: number }>();

  /** The cards that the user has begun. */
  of(userId: string, salesChannelId: string): YummyGift[] {
    return CARDS.map(({ brandId: _, ...card }) => {
      const { stamps, gifts } = this.find(userId, salesChannelId, card.campaignId);
      return { ...card, earnedPickCount: stamps, earnedGiftCount: gifts };
    }).filter(({ earnedPickCount, earnedGiftCount }) => earnedPickCount + earnedGiftCount > 0);
  }

  /** An order at the brand was delivered. A full card takes no further stamp until it is collected. */
  stamp(userId: string, salesChannelId: string, brandId: string, count = 1): void {
    const card = CARDS.find((one) => one.brandId === brandId);
    if (!card) return;
    const earned = this.find(userId, salesChannelId, card.campaignId);
    earned.stamps = Math.min(card.pickCount, earned.stamps + count);
  }

  /** Trades a full card for its gift; says whether it was full. */
  collect(userId: string, salesChannelId: string, campaignId: string): boolean {
    const card = CARDS.find((one) => one.campaignId === campaignId);
    const earned = this.find(userId, salesChannelId, campaignId);
    if (!card || earned.stamps < card.pickCount) return false;
    earned.stamps = 0;
    earned.gifts += 1;
    return true;
  }

  private find(userId: string, salesChannelId: string, campaignId: string) {
    const key = `${userId}:${salesChannelId}:${campaignId}`;
    const earned = this.earned.get(key) ?? { stamps: 0, gifts: 0 };
    this.earned.set(key, earned);
    return earned;
  }
}
