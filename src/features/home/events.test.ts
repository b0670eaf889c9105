import { promotionClickForCampaign, viewPromotionEvent } from '#/features/campaigns/events';
import { recorded } from '#/platform/recorder';
import type { SalesChannel } from '#/services/channel/salesChannel';
import { fullStoryEnabled } from '#/services/query/appState';

import { kitchenItemClickEvent, restaurantCategoryAllClickEvent } from './contentEvents';
import { emptListingViewEvent, homePageViewEvent } from './pageEvents';
import { splitScreenViewEvent, usageTypeSelectionEvent } from './splitEvents';

const channels = [
  { salesChannelCode: 'Delivery', isActive: true },
  { salesChannelCode: 'Pickup', isActive: false },
] as SalesChannel[];
const page = { id: '1', pageName: 'login-split', widgets: [] };

/** What each service was told, in the order in which it heard of it. */
async function told(report: () => void) {
  report();
  await Promise.resolve();
  await Promise.resolve();
  return ['eventAnalytics', 'sessionRecording', 'engagement'].flatMap((service) =>
    recorded(service).map(({ values }) => values),
  );
}

beforeEach(() => fullStoryEnabled.write(true));

it('reports the start page and the chosen channel to all three services', async () => {
  const split = { dv_status: true, pk_status: false, dv_location: 1, pk_location: 2 };
  expect(
    await told(() =>
      splitScreenViewEvent(
        channels,
        true,
        false,
        '%10',
        false,
        undefined,
        { city: 'Ankara' },
        page,
      ),
    ),
  ).toMatchObject([
    ['split_screen_view', { ...split, login_status: 'Logout', pikaro_discount: '%10' }],
    ['split_screen_view', { ...split, user_city: 'Ankara', restaurant_view_status: false }],
    ['view_home_screen', {}],
  ]);
});

it('reports the chosen channel under its own name', async () => {
  expect(
    await told(() => usageTypeSelectionEvent('Pickup', channels, true, true, undefined, true)),
  ).toMatchObject([
    ['usage_type_selection', { usage_type: 'Pikaro', dorvel_discount: '' }],
    ['usage_type_selection', { usage_type: 'Pikaro', login_status: 'Login' }],
    ['usage_type_selected', { login_type: 'Pickup' }],
  ]);
});

it('names a pressed kitchen or list before the channel', async () => {
  const sent = await told(() => {
    kitchenItemClickEvent('Home Page', 'Delivery', 'Burger', 1, 8);
    restaurantCategoryAllClickEvent('Delivery', 'Home Page', 'Popüler');
  });
  expect(sent.map(([, properties]) => Object.keys(Object(properties)))).toEqual([
    ['kitchen_name', 'kitchen_index', 'kitchen_count', 'page', 'usage_type'],
    ['category_name', 'page', 'usage_type'],
  ]);
});

it('tells an empty place even while nothing is recorded', async () => {
  fullStoryEnabled.write(false);
  const sent = await told(() => {
    homePageViewEvent('Delivery', true, undefined, true, undefined, undefined, undefined);
    emptListingViewEvent('Delivery', undefined, true, true, { city: 'Ankara' });
  });
  expect(sent).toMatchObject([['empty_listing_view', { page: 'Home Page', user_city: 'Ankara' }]]);
});

it('marks campaigns by channel, person and days left', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-01T12:00:00+03:00'), doNotFake: ['queueMicrotask'] });
  const campaign = {
    id: 7,
    campaignInfo: { headerName: 'Burger günleri' },
    deliveryInfo: { storeSpecific: true },
    isUserSpecialCampaign: true,
    campaignSchedule: [{ endDate: '2027-03-04' }],
  };
  const [view, click] = await told(() => {
    viewPromotionEvent(campaign, 'Delivery', true);
    promotionClickForCampaign(campaign, false, 2, 'Split');
  });
  jest.useRealTimers();
  expect(view).toMatchObject([
    'view_promotion',
    { items: [{ promotion_id: 7, campaing_marked: 'Dorvel | Sana Özel | Son 3 Gün' }] },
  ]);
  expect(click).toMatchObject([
    'promotion_click',
    { usage_type: 'Split', campaign_person: 0, campaign_special_to_restaurant: true },
  ]);
});
