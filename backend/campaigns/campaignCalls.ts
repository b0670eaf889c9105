import type { CampaignProduct } from '../../src/features/campaigns/data/campaign';
import { type Session, userIdOf } from '../accounts/sessions';
import { call, page } from '../core/call';
import type { Fields } from '../core/fields';
import { positionFrom } from '../places/distance';
import { isServed } from '../stores/storeLists';
import { priceIn } from '../stores/stores';
import type { World } from '../world';
import { campaignRecord } from './campaignRecord';
import type { CampaignSearch } from './campaigns';

const MERCHANT = 'mv/merchant/api/v1';

/** The lists that the checkout opens: only what fits the basket. */
export const ONLY_NAMED = 4;

export const campaignCalls = [
  call(
    'POST',
    `${MERCHANT}/customer-campaigns/filter`,
    'guest',
    ({ world, session, body, query }) =>
      page(found(world, session, body).map(campaignRecord), query),
  ),

  call('POST', `${MERCHANT}/customer-campaigns/count`, 'guest', ({ world, session, body }) => {
    return found(world, session, body).length;
  }),

  call('POST', `${MERCHANT}/products/catalog/multi-store-products`, 'guest', ({ world, body }) => {
    const stores = body.texts('storeIds');
    const products = body
      .texts('productIds')
      .map((id) => firstOffer(world, id, stores, body.text('salesChannelId')));
    return { products: products.filter((product) => product !== undefined) };
  }),
];

/** Where no restaurant is near, no campaign is either. */
function found(world: World, session: Session, body: Fields) {
  const position = positionFrom(body.number('latitude'), body.number('longitude'));
  if (!isServed({ world, session, position }, body.text('salesChannelId'))) return [];
  return world.campaigns.search(userIdOf(session), searchFrom(body));
}

const searchFrom = (body: Fields): CampaignSearch => ({
  ids: body.texts('ids'),
  codes:
    body.number('filterType') === ONLY_NAMED || body.has('campaignIds')
      ? body.texts('campaignIds')
      : undefined,
  text: body.text('searchText'),
  brandStores: body.records('brandStoreInfos').map((place) => ({
    brandId: place.text('brandId'),
    storeIds: place.records('stores').map((store) => store.text('id')),
  })),
  isStoreSpecific: body.flag('isStoreSpecific'),
  salesChannelId: body.text('salesChannelId'),
  channelFilter: body.number('campaignChannelFilter'),
});

/** The first of the restaurants that sells the product: a customer wants to see it once. */
function firstOffer(
  { stores }: World,
  productId: string,
  storeIds: string[],
  salesChannelId: string,
): CampaignProduct | undefined {
  for (const storeId of storeIds) {
    const shop = stores.find(storeId);
    const product = shop && stores.product(shop, productId, salesChannelId);
    if (!product) continue;
    const { name, imageUri, pricesBasedOnSalesChannel } = product;
    const price = priceIn(pricesBasedOnSalesChannel, salesChannelId);
    return { productId, storeId, name, price, imageUri, currency: 'TL' };
  }
  return undefined;
}
