import type { Store } from '#/features/discovery/data/store';

import { CampaignAndCouponsFromPageEnums, type Campaign } from '../data/campaign';

type Target =
  | { to: 'checkout' | 'restaurants' | 'choice' }
  | { to: 'link'; url: string }
  | { to: 'restaurant'; storeId: string };

interface Situation {
  campaign: Campaign;
  fromPage?: string;
  isPickup: boolean;
  /** Those of the campaign around the user, as soon as they are known. */
  restaurants?: Pick<Store, 'id'>[];
}

/** Where the main button of a campaign's page leads; nothing while that depends on restaurants to come. */
export function campaignTarget({
  campaign,
  fromPage,
  isPickup,
  restaurants,
}: Situation): Target | undefined {
  const [url] = campaign.campaignInfo?.mobileRouteLinks ?? [];
  const { storeSpecific, storeIds = [] } = campaign.pickupInfo ?? {};
  const [only, ...others] = storeIds;

  if (fromPage === CampaignAndCouponsFromPageEnums.Checkout) return { to: 'checkout' };
  if (url) return { to: 'link', url };
  if (!restaurants) return undefined;

  const [first, second] = restaurants;
  // Whoever collects an order chooses from where, on the page itself.
  if (second) return { to: isPickup ? 'choice' : 'restaurants' };
  if (first) return { to: 'restaurant', storeId: first.id };
  if (isPickup && storeSpecific && only && others.length === 0) {
    return { to: 'restaurant', storeId: only };
  }
  return { to: 'restaurants' };
}
