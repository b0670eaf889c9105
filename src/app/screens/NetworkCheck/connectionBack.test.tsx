import { waitFor } from '@testing-library/react';

import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import type { ConnectedBackend } from '#test/connect';
import { openScreen, turn } from '#test/openScreen';
import { setOnline } from '#test/phone';

interface Page {
  name: RouteName;
  params?: RootStackParamList[RouteName];
  channel?: 'Split';
  /** What the page asked for in vain: the connection was gone already. */
  missing?: string;
  /** What has changed by the time that it is back. */
  change?: (backend: ConnectedBackend) => void;
  says: RegExp;
}

const move =
  (status: OrderStatusCodeEnum) =>
  ({ world }: ConnectedBackend) => {
    const order = world.orders.find('1', '810001');
    if (order) world.orders.move(order, status);
  };
const order = { orderId: '810001', merchant: 'Delivery' };

const PAGES: Record<string, Page> = {
  'the list of orders that could not be had': {
    name: 'ProfileOrders',
    missing: 'mv/merchant/api/v1/orders',
    says: /Aktif Siparişlerim/,
  },
  'an order that was cancelled': {
    name: 'OrderDetail',
    params: order,
    change: move(OrderStatusCodeEnum.OrderCancelled),
    says: /İptal Edildi/,
  },
  'an order on the home': {
    name: 'MainTab',
    params: { screen: 'Home' },
    change: move(OrderStatusCodeEnum.OrderPreparing),
    says: /Siparişin Hazırlanıyor/,
  },
  'the balance on the start page': {
    name: 'Split',
    channel: 'Split',
    change: (backend) => void turn(backend, 'wallet', { userId: '1', balance: 4321 }),
    says: /4\.321,00 TL/,
  },
  'the balance in the wallet': {
    name: 'WalletMainTab',
    params: { screen: 'WalletHome' },
    change: (backend) => void turn(backend, 'wallet', { userId: '1', balance: 4321 }),
    says: /4\.321,00 TL/,
  },
  'the wallet’s history that could not be had': {
    name: 'WalletActivities',
    missing: 'pay/api/v1/wallet/summary-record-by-filter',
    says: /125,00 TL/,
  },
  'any other page that stands at its error': {
    name: 'WalletNotification',
    missing: 'pay/api/v1/notification',
    says: /Kampanyaları keşfet/,
  },
  'the balance that a page could do without': {
    name: 'Profile',
    missing: 'pay/api/v1/wallet/get-wallet-list',
    says: /1\.250,00 TL/,
  },
  'the rest of a home that has its restaurants': {
    name: 'MainTab',
    params: { screen: 'Home' },
    missing: 'mv/merchant/api/v1/widgetpage/get',
    says: /Aktif Siparişlerim/,
  },
  'the code for the till': {
    name: 'WalletQrCode',
    missing: 'mv/merchant/api/v1/qr/generate-qr',
    says: /#\d{6}/,
  },
};

afterEach(() => setOnline(true));

it.each(Object.entries(PAGES))(
  'brings %s once the connection is back',
  async (_, { name, params, channel, missing, change, says }) => {
    const backend = await openScreen(name, params, {
      user: '1',
      channel,
      prepare: ({ faults }) => {
        setOnline(false);
        if (missing) faults.add({ path: missing, hangUp: true, times: 9 });
      },
    });
    change?.(backend);
    const { body } = document;
    expect(body.textContent).not.toMatch(says);
    backend.faults.clear();
    setOnline(true);
    await waitFor(() => expect(body.textContent).toMatch(says));
  },
);
