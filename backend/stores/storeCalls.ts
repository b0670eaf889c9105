import { type CallContext, call, page, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { positionFrom } from '../places/distance';
import { CHANNEL_IDS } from '../tenant/tenant';
import { KITCHENS } from './kitchens';
import { PAYMENT_METHODS } from './paymentMethods';
import { channelOf, dishesOf, menuOf, productIdOf, salesChannelIn } from './products';
import type { Shop } from './shops';
import {
  type Offer,
  filtered,
  hasKitchen,
  isKindOfList,
  listed,
  matching,
  ofKind,
  offersFor,
} from './storeLists';
import { type Viewer, listEntry, storeDetail } from './views';
import { widgetPage } from './widgetPages';

const MERCHANT = 'mv/merchant/api/v1';
const STORE = `${MERCHANT}/store`;
const HISTORY = `${MERCHANT}/usersearchhistory`;

export const storeCalls = [
  call('GET', `${MERCHANT}/stores/`, 'guest', (context) =>
    pageOf(context, filtered(offersIn(context), context.query)),
  ),

  call('POST', `${MERCHANT}/stores/filter`, 'guest', (context) => {
    const brandIds = context.body.texts('brandIds');
    const offers = offersIn(context, context.body);
    return pageOf(
      context,
      offers.filter(({ shop }) => brandIds.includes(shop.brand.id)),
      context.body,
    );
  }),

  call('GET', `${STORE}/commerce-areas`, 'guest', (context) => {
    const offers = offersIn(context);
    return KITCHENS.filter(({ id }) => offers.some(({ shop }) => hasKitchen(shop, id)));
  }),

  call('GET', `${STORE}/get-by-commerce-area`, 'guest', (context) => {
    const kitchen = context.query.text('commerceAreaId');
    const offers = offersIn(context).filter(({ shop }) => !kitchen || hasKitchen(shop, kitchen));
    return pageOf(context, filtered(offers, context.query));
  }),

  call('GET', `${STORE}/get-by-search`, 'guest', (context) => {
    const found = matching(offersIn(context), context.query.text('searchText'));
    return listed(filtered(found, context.query), viewerOf(context));
  }),

  call('GET', `${STORE}/favorites/:channelId`, 'user', (context) => {
    const { world, session, params, query } = context;
    const channel = channelOf(params.channelId ?? '') ?? refuse(404, 'ChannelNotFound');
    const position = positionFrom(query.number('Latitude'), query.number('Longitude'));
    return world.stores.favourites
      .of(session, CHANNEL_IDS[channel])
      .flatMap((id) => world.stores.find(id) ?? [])
      .map((shop) => listEntry(shop, channel, { world, session, position }));
  }),

  call('GET', `${STORE}/:slug`, 'guest', (context) => {
    const slug = context.params.slug ?? '';
    if (!isKindOfList(slug)) refuse(404, 'NotFound');
    const offers = ofKind(offersIn(context), slug, viewerOf(context));
    return pageOf(context, filtered(offers, context.query));
  }),

  call('POST', `${STORE}/add-user-store-favorite`, 'user', ({ world, session, body }) => {
    const shop = world.stores.find(body.text('storeId')) ?? refuse(404, 'StoreNotFound');
    channelsIn(body).forEach((id) => world.stores.favourites.add(session, id, shop.id));
    return true;
  }),

  call('POST', `${STORE}/remove-user-store-favorite`, 'user', ({ world, session, body }) => {
    const shop = world.stores.find(body.text('storeId')) ?? refuse(404, 'StoreNotFound');
    channelsIn(body).forEach((id) => world.stores.favourites.remove(session, id, shop.id));
    return true;
  }),

  call('POST', `${STORE}/store-detail`, 'guest', (context) =>
    storeDetail(
      shopIn(context, context.body),
      channelIn(context.body) || CHANNEL_IDS.Delivery,
      viewerOf(context, context.body),
    ),
  ),

  call('GET', `${MERCHANT}/product/get-store-catalog/`, 'guest', (context) => {
    const shop = shopIn(context, context.query);
    return {
      categoriesBasedOnSalesChannel: shop.channels.map((channel) => menuOf(shop, channel)),
    };
  }),

  call('GET', `${MERCHANT}/product/get-product-detail`, 'guest', (context) => {
    const { world, query } = context;
    const shop = shopIn(context, query);
    const channel = channelIn(query) || CHANNEL_IDS.Delivery;
    return (
      world.stores.product(shop, query.text('productId'), channel) ?? refuse(404, 'ProductNotFound')
    );
  }),

  call('POST', `${MERCHANT}/widgetpage/get`, 'guest', ({ world, body }) => {
    const pageName = body.text('PageName');
    const codes = world.stores.widgetPages.get(pageName);
    return codes ? widgetPage(pageName, codes) : refuse(404, 'NotFound');
  }),

  call('GET', `${MERCHANT}/tenant/payment-methods`, 'guest', () => PAYMENT_METHODS),

  call('GET', `${HISTORY}/add`, 'guest', ({ world, session, query }) => {
    const text = query.text('SearchText').trim();
    if (text) world.stores.searches.add(session, query.text('SalesChannelId'), kindIn(query), text);
    return true;
  }),

  call('GET', `${HISTORY}/getAll`, 'guest', ({ world, session, query }) => ({
    searchTextList: world.stores.searches
      .of(session, query.text('SalesChannelId'), kindIn(query))
      .map((text) => ({ text })),
  })),

  call('GET', `${HISTORY}/removeall`, 'guest', ({ world, session, query }) => {
    world.stores.searches.clear(session, query.text('SalesChannelId'), kindIn(query));
    return true;
  }),
];

/** The start page asks without a channel. */
const channelIn = (request: Fields) =>
  request.has('salesChannelId') ? salesChannelIn(request, 'salesChannelId') : '';

const kindIn = (request: Fields) => request.text('UserSearchHistoryType') || '1';

/** The start screen has no channel yet: what is liked there is liked for delivery and take-away. */
const channelsIn = (request: Fields): string[] => {
  const channel = channelIn(request);
  return channel ? [channel] : [CHANNEL_IDS.Delivery, CHANNEL_IDS.Pickup];
};

/** Who looks, and from where. GET calls tell the position in the query, POST calls in the body. */
const viewerOf = ({ world, session, query }: CallContext, request: Fields = query): Viewer => ({
  world,
  session,
  position: positionFrom(request.number('latitude'), request.number('longitude')),
});

const offersIn = (context: CallContext, request: Fields = context.query): Offer[] =>
  offersFor(viewerOf(context, request), channelIn(request));

const pageOf = (context: CallContext, offers: Offer[], request: Fields = context.query) =>
  page(listed(offers, viewerOf(context, request)), context.query);

/**
 * The restaurant that a request means. When it names only a brand or a product, the nearest one that sells
 * it there; restaurants out of service are found by their id alone.
 */
function shopIn(context: CallContext, request: Fields): Shop {
  const { stores } = context.world;
  if (request.has('storeId')) {
    return stores.find(request.text('storeId')) ?? refuse(404, 'StoreNotFound');
  }
  const offer = offersIn(context, request).find(({ shop: { brand } }) =>
    request.has('brandId')
      ? brand.id === request.text('brandId')
      : dishesOf(brand).some((dish) => productIdOf(brand, dish) === request.text('productId')),
  );
  return offer?.shop ?? refuse(404, 'StoreNotFound');
}
