import { act, screen } from '@testing-library/react';

import { deviceAddress } from '#/features/address/data/deviceAddress';
import { selectAddress } from '#/features/address/data/myAddresses';
import { isLookingForPlace } from '#/features/address/data/placeSearch';
import { authKeyFactory } from '#/features/auth/data/authKeyFactory';
import { deviceUniqueId } from '#/platform/device';
import { currentMerchant } from '#/services/channel/merchant';
import { fetchAnswer } from '#/services/http/answerQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { fullStoryEnabled } from '#/services/query/appState';
import { queryClient } from '#/services/query/queryClient';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { standAt } from '#test/phone';
import { KIZILAY } from '#test/places';
import { pressAndSettle } from '#test/press';
import { settled } from '#test/render';

const ANNEANNE = { latitude: 40.9873, longitude: 29.0258 };
const NOWHERE = { latitude: 36, longitude: 28 };
const GEOCODE = 'mv/user/api/v1/basarsoft/basic-reverse-geo-code';

/** Where a card has led: the route in front, its channel, and what it was told. */
function arrival() {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  const { fromScreen, title } = { ...params } as Partial<Record<string, string>>;
  return [
    name,
    currentMerchant.read(),
    ...(name === 'SelectAddressFromMap' ? [fromScreen, title] : []),
  ];
}

type Phone = Parameters<typeof standAt>;

const SHEET = 'Çevrendeki Restoranları Keşfet';

/** By their names and texts: orders that are under way and campaigns name a channel, too. */
const CARDS = { Dorvel: /^Dorvel.*gelsin$/, Restoranda: /^Restoranda.*kazan$/ };

describe('the cards for delivery and for orders at the restaurant', () => {
  test.each<
    [string, string | undefined, Phone, keyof typeof CARDS, (string | undefined)[], string]
  >([
    ['a place', '1', [KIZILAY], 'Dorvel', ['Home', 'Delivery'], ''],
    ['a place', '1', [KIZILAY], 'Restoranda', ['Home', 'Delivery'], ''],
    [
      'no place',
      undefined,
      [],
      'Dorvel',
      ['SelectAddressFromMap', 'Delivery', undefined, 'Dorvel'],
      '',
    ],
    [
      'no place',
      undefined,
      [],
      'Restoranda',
      ['SelectAddressFromMap', 'QR', undefined, 'Pikaro'],
      '',
    ],
    ['an unverified one', '1', [ANNEANNE], 'Dorvel', ['Split', 'Split'], 'Adres Seç'],
    ['a place, no permission', '1', [KIZILAY, 'denied'], 'Dorvel', ['Home', 'Delivery'], ''],
    ['neither', undefined, [KIZILAY, 'denied'], 'Restoranda', ['Split', 'Split'], SHEET],
  ])('with %s (user %s, %j): %s', async (_, user, phone, card, expected, sheet) => {
    await openScreen('Split', undefined, { user, phone, channel: 'Split' });
    await pressAndSettle(CARDS[card]);
    expect(arrival()).toEqual(expected);
    if (sheet) expect(await screen.findByText(sheet)).toBeTruthy();
  });

  it('leads from a place for the restaurant to the home of deliveries', async () => {
    await openScreen('Split', undefined, { phone: [], channel: 'Split' });
    await pressAndSettle(CARDS.Restoranda);
    expect(currentMerchant.read()).toBe('QR');
    await goTo('MainTab', { screen: 'Home' });
    await settled();
    expect(currentMerchant.read()).toBe('Delivery');
  });
});

test.each([
  ['and is found', KIZILAY, ['Home', 'Delivery']],
  ['in vain', undefined, ['SelectAddressFromMap', 'Delivery', undefined, 'Dorvel']],
])('waits for the place that is still being looked for, %s', async (_, place, expected) => {
  const backend = await openScreen('Split', undefined, { channel: 'Split', phone: [] });
  act(() => isLookingForPlace.write(true));
  await pressAndSettle(/^Dorvel/);
  expect(arrival()).toEqual(['Split', 'Split']);

  const guest = { kind: 'guest', deviceId: deviceUniqueId() } as const;
  if (place) backend.world.addresses.setDevicePosition(guest, place);
  await act(async () => void (await fetchAnswer(deviceAddress)));
  act(() => isLookingForPlace.write(false));
  await settled();
  expect(arrival()).toEqual(expected);
});

it('waits for the addresses of a user, and says when they cannot be had', async () => {
  const path = 'mv/user/api/v1/user-address/get-all-user-address';
  const { faults } = await openScreen('Split', undefined, {
    user: '1',
    channel: 'Split',
    prepare: ({ faults }) => faults.add({ path, status: 500, times: 99 }),
  });
  await pressAndSettle(/^Dorvel/);
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(arrival()).toEqual(['Split', 'Split']);
  faults.clear();
  await pressAndSettle(/^Dorvel/);
  expect(arrival()).toEqual(['Home', 'Delivery']);
});

describe('the card for take-away', () => {
  const start = (phone: Phone = [KIZILAY]) =>
    openScreen('Split', undefined, { user: '1', phone, channel: 'Split' });
  const northOf = (metres: number) => ({
    ...KIZILAY,
    latitude: KIZILAY.latitude + metres / 111_195,
  });

  test.each([
    ['the place it knows', 49, 0],
    ['another place', 51, 1],
  ])('opens the home of %s', async (_, metres, questions) => {
    const { sent } = await start();
    standAt(northOf(metres));
    await pressAndSettle(/Pikaro.*gel al/);
    expect(arrival()).toEqual(['Home', 'Pickup']);
    expect(sent.filter(({ url }) => url.startsWith(GEOCODE))).toHaveLength(questions);
  });

  test.each<[string, Phone, (string | undefined)[]]>([
    ['has no position', [], ['Pickup', 'Pikaro']],
    ['is where nobody delivers', [NOWHERE], [undefined, 'Pikaro']],
  ])('asks for a place where the phone %s', async (_, phone, expected) => {
    await start();
    standAt(...phone);
    await pressAndSettle(/Pikaro.*gel al/);
    expect(arrival()).toEqual(['SelectAddressFromMap', 'Pickup', ...expected]);
  });

  it('asks for the permission first, and lets people name a place without', async () => {
    fullStoryEnabled.write(true);
    await start([KIZILAY, 'denied']);
    await pressAndSettle(/Pikaro.*gel al/);
    expect(await screen.findByText(SHEET)).toBeTruthy();
    await pressAndSettle('Kapat');
    expect(arrival()).toEqual(['SelectAddressFromMap', 'Pickup', 'Pickup', 'Pikaro']);
    expect(CustomBottomSheet.getState()).toBe(false);
  });

  it('leaves people where they have gone while the phone was still looking', async () => {
    await start();
    let find: PositionCallback = () => undefined;
    Object.assign(navigator.geolocation, {
      getCurrentPosition: (found: PositionCallback) => (find = found),
    });
    await pressAndSettle(/Pikaro.*gel al/);
    await goTo('OrderDetail', { orderId: '810001', merchant: 'Delivery' });
    await settled();
    expect(screen.queryByTestId('loading')).toBeNull();

    act(() => find({ coords: KIZILAY } as GeolocationPosition));
    await settled();
    expect(stack()).toBe('Split OrderDetail');
  });
});

it('shows closed channels without letting anybody in, and hides those that are not offered or not known', async () => {
  await openScreen('Split', undefined, {
    channel: 'Split',
    prepare: ({ world }) => {
      Object.assign(world.tenant.salesChannels[1] ?? {}, { isActive: false });
      Object.assign(world.tenant.salesChannels[2] ?? {}, { isDisplay: false });
      const next = { salesChannelId: '40', salesChannelCode: 'Drone', salesChannelName: 'Havadan' };
      Object.assign(world.tenant.salesChannels, [
        ...world.tenant.salesChannels,
        { ...world.tenant.salesChannels[0], ...next },
      ]);
    },
  });
  expect(screen.queryByText(/^(Restoranda|Havadan)$/)).toBeNull();
  expect(screen.queryByText('%10 indirim')).toBeNull();
  expect(screen.getByText('Kapalı')).toBeTruthy();
  expect(screen.getByRole('button', { name: /Pikaro.*gel al/ }).getAttribute('aria-disabled')).toBe(
    'true',
  );
});

test.each([
  [49, true],
  [47, false],
])(
  'says after two days that an e-mail address was not confirmed: %i hours',
  async (hours, isSaid) => {
    setItemToStorage(StorageKeyEnum.sentEmailVerification, true);
    const emailUpdatedDate = new Date(Date.now() - hours * 3_600_000).toISOString();
    await openScreen('Split', undefined, {
      user: '1',
      channel: 'Split',
      prepare: ({ world }) =>
        void Object.assign(world.users.find('1') ?? {}, {
          isEmailVerified: false,
          emailUpdatedDate,
        }),
    });
    await act(() => queryClient.fetchQuery({ queryKey: authKeyFactory.getProfile() }));
    await settled();
    expect(screen.queryByText(/^E-mail adresini doğrulayamadık/) !== null).toBe(isSaid);
  },
);

it('asks for nothing beneath another page, and afterwards for what has become old', async () => {
  const { sent } = await openScreen('Split', undefined, { user: '1', channel: 'Split' });
  const asked = () => sent.splice(0).filter(({ url }) => url.includes('get-popular')).length;
  expect(asked()).toBe(1);

  await goTo('Profile');
  await goTo('Split');
  expect(asked()).toBe(0);

  await goTo('Profile');
  act(() => selectAddress({ id: '102' }));
  await settled();
  expect(asked()).toBe(0);
  await goTo('Split');
  await settled();
  expect(asked()).toBe(1);
});
