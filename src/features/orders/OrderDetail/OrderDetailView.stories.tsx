import type { Meta, StoryObj } from '@storybook/react-native';

import { asScreen } from '#/devtools/storyWrappers';

import { OrderDetailView } from './OrderDetailView';

const nothing = () => undefined;

const meta = {
  title: 'Orders/OrderDetailView',
  component: OrderDetailView,
  decorators: [asScreen],
  args: {
    merchant: 'Delivery',
    isRefreshing: false,
    onRefresh: nothing,
    onPressClose: nothing,
    onPressRepeatOrder: nothing,
    onPressRestaurant: nothing,
    onPressHeart: nothing,
    order: {
      orderId: '1',
      createdAt: '2027-03-01T09:15:00Z',
      salesChannelCode: 'Delivery',
      statusInfo: { status: 4, description: 'Siparişin Yolda' },
      storeInfo: {
        b2BInfo: { storeName: 'Şerbetli Kavaklıdere Tunalı Hilmi Caddesi Şubesi' },
        averagePoint: 4.6,
        deliveryInfo: { minimumBasketAmount: 80, averageDeliveryTime: 30 },
      },
      basketInfo: {
        items: [
          { productName: 'Fıstıklı Baklava', amount: 280, quantity: 1 },
          { productName: 'Kola', amount: 100, quantity: 2 },
        ],
        campaign: { campaignName: 'Tatlı severlere bu hafta sonu özel indirim', amount: 60 },
      },
      orderNote: 'Zil bozuk, lütfen kapıyı çalın.',
      userInfo: { addressName: 'Ev', openAddress: 'Karanfil Sokak No: 14 Daire: 7, Çankaya' },
      paymentInfo: {
        originalAmount: 380,
        totalAmount: 345.5,
        serviceFee: 25.5,
        payments: [{ paymentTypeName: 'Nakit', b2BInfo: { paymentTypeGroupNameCode: 'Offline' } }],
      },
    },
  },
} satisfies Meta<typeof OrderDetailView>;

export default meta;

type Story = StoryObj<typeof meta>;

export const WithTheRestaurantsCourier: Story = {};

export const ToTakeAway: Story = { args: { merchant: 'Pickup' } };

export const ForLater: Story = {
  args: {
    order: {
      ...meta.args.order,
      isScheduled: true,
      scheduledOrderDate: '2027-03-02T19:30:00Z',
      statusInfo: { status: 1, description: 'Siparişin Alındı' },
    },
    onPressCancel: nothing,
  },
};
