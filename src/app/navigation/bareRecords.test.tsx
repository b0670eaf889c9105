import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';
import type { ConnectedBackend } from '#test/connect';
import { openScreen } from '#test/openScreen';

/** What tells a record from others, and what it can't be shown without. */
const KEPT =
  /^(id|title|price|selected|isWallet|walletType|latitude|longitude|.*([iI]d|[nN]ame|[cC]ode|[tT]oken|Count|No))$/;

/** The answer with all its blocks and lists, but only the fields that nobody can do without. */
function bare(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(bare);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).map(([name, part]) => [
    name,
    typeof part === 'object' || KEPT.test(name) ? bare(part) : null,
  ]);
  return Object.fromEntries(fields);
}

const answerBarely = (backend: ConnectedBackend) => {
  const { handle } = backend;
  backend.handle = async (request) => {
    const answer = await handle(request);
    return answer && { ...answer, body: JSON.stringify(bare(JSON.parse(answer.body))) };
  };
};

const STORE = 'tombul-burger-kizilay';

it.each<[RouteName, object | undefined, string]>([
  ['MainTab', { screen: 'Home' }, 'Tombul Burger Kızılay'],
  ['RestaurantDetail', { storeId: STORE }, 'Tombul Menü'],
  ['RestaurantProduct', { slug: 'tombul-burger-menu', storeId: STORE }, 'Tombul Menü'],
  ['Basket', {}, 'Tombul Menü'],
  ['Checkout', {}, 'Sipariş Özeti'],
  ['ProfileOrders', {}, 'Geçmiş Siparişlerim'],
  ['OrderDetail', { orderId: '810001', merchant: 'Delivery' }, 'Tombul Burger Kızılay'],
  ['CampaignsAndCoupons', {}, 'Burger Günleri'],
  ['CampaignDetailCheckout', { campaignId: '101' }, 'Burger Günleri'],
  ['WalletMainTab', { screen: 'WalletHome' }, 'Veskopay Cüzdanım'],
  ['WalletTopUp', {}, 'Yüklenecek Tutar'],
  ['MyAddresses', {}, 'Ev'],
  ['Profile', {}, 'Siparişlerim'],
])('%s stands on records that have hardly a field', async (name, parameters, shown) => {
  await openScreen(name, parameters as RootStackParamList[typeof name], {
    user: '1',
    basket: true,
    prepare: answerBarely,
  });
  const { textContent } = document.body;
  expect(textContent).toContain(shown);
  expect(textContent).not.toMatch(/null|undefined|NaN|Invalid|\[object|Beklenmeyen/);
});
