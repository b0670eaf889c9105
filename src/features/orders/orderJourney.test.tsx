import { act, waitFor } from '@testing-library/react';

import { MerchantChannelEnum } from '#/services/channel/merchant';
import { useAddUserMyAddressMutation } from '#/features/address/data/myAddresses';
import {
  useGenerateOtpMutation,
  useSaveProfileMutation,
  useValidateOtpMutation,
} from '#/features/auth/data/signIn';
import { useCreateBasketItemMutation } from '#/features/basket/data/basketLine';
import { useBasketQuery } from '#/features/basket/data/basket';
import { useGetCustomerCampaignQuery } from '#/features/campaigns/data/campaign';
import { selectCampaign, useSelectCampaignCode } from '#/features/basket/data/selectedOffer';
import { CheckoutPaymentTypeEnum } from '#/features/checkout/data/addOrder';
import { placeOrder } from '#/features/checkout/placeOrder';
import type { Product } from '#/features/restaurant/data/product';
import { useGetProductQuery } from '#/features/restaurant/data/productQuery';
import { dropdownPressProduct, multipleSelectProduct } from '#/features/restaurant/rules/choices';
import { itemOptionsOf } from '#/features/restaurant/rules/itemOptions';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { OrderParameterType, OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { type ConnectedBackend, connectAsGuest } from '#test/connect';
import { renderHookWithApp } from '#test/render';

import type { Order } from './data/order';
import { useOrderDeliveryPointInfoMutation } from './data/rating';
import { useRepeatOrderMutation } from './data/repeatOrder';
import { useActiveOrderQuery, usePreviousOrdersInfiniteScrollQuery } from './data/orderLists';
import { useGetCourierTracking } from './data/courierTracking';
import { useOrderDeliveryPointTemplateQuery } from './data/rating';
import { useOrderDetailQuery } from './data/order';

const STORE = 'tombul-burger-kizilay';
const MINUTE = 60_000;

test('somebody signs up, orders with a campaign, follows the order, rates it and orders it again', async () => {
  const backend = connectAsGuest();
  await signUp();
  const addressId = await saveAddress();
  const channel = await deliveryChannel();

  const wished = withoutOnionAndBigger(await ask(() => useGetProductQuery(burger(channel))));
  await fillBasket(channel, wished);
  await chooseCampaign(channel);
  const { result: code } = renderHookWithApp(useSelectCampaignCode);
  const priced = await ask(() =>
    useBasketQuery({ channel, campaignId: code.current ?? undefined, isElServiceRequest: false }),
  );
  expect(priced).toMatchObject({ amount: 600, discount: 120, discountedAmount: 480 });

  const order = await orderWithCard(backend, channel, addressId);
  expect(order.paymentInfo?.totalAmount).toBe(480);
  expect(await ask(() => useBasketQuery({ channel }))).not.toHaveProperty('cart');

  await follow(backend, order);
  await rate(order);
  await repeat(order);
  const again = await ask(() => useBasketQuery({ channel }));
  const [line] = again?.cart?.items ?? [];
  expect(line?.quantity).toBe(2);
  expect(line?.itemOptions).toMatchObject(itemOptionsOf(wished) ?? []);
});

async function signUp() {
  const phone = {
    countryCode: '+90',
    countryShortCode: 'TR',
    phoneNumber: '5550001122',
    secret: '5550001122',
    deviceUniqueId: 'device',
  };
  const device = {
    firebaseToken: '',
    deviceModel: '',
    deviceOS: 'web' as const,
    deviceOSVersion: '',
    deviceBrand: '',
  };
  await tell(useGenerateOtpMutation, phone);
  const { validateSecretKey } = await tell(useValidateOtpMutation, {
    ...phone,
    ...device,
    otpCode: '123456',
  });
  const tokens = await tell(useSaveProfileMutation, {
    ...device,
    firstname: 'Ada',
    lastname: 'Demir',
    telephoneNumber: '+905550001122',
    referralCode: '',
    deviceUniqueId: 'device',
    userContract: true,
    isSmsPermitted: false,
    validateSecretKey,
  });
  setItemToStorage(StorageKeyEnum.Token, tokens.token);
  setItemToStorage(StorageKeyEnum.RefreshToken, tokens.refreshToken);
}

async function saveAddress() {
  const { id } = await tell(useAddUserMyAddressMutation, {
    latitude: 39.9208,
    longitude: 32.8541,
    city: 'Ankara',
    district: 'Çankaya',
    neighbourhood: 'Kızılay',
    street: 'Karanfil Sokak',
    telephone: '+905550001122',
    name: 'Ev',
    selected: true,
  });
  return id;
}

async function deliveryChannel() {
  const channels = await ask(() => useMerchantQuery(true));
  const delivery = channels.find(({ salesChannelCode }) => salesChannelCode === 'Delivery');
  return delivery?.salesChannelId ?? '';
}

const burger = (salesChannelId: string) => ({
  productId: 'tombul-burger-cheeseburger',
  storeId: STORE,
  salesChannelId,
});

function withoutOnionAndBigger(product: Product): Product {
  const press = (
    operation: typeof dropdownPressProduct,
    changed: Product | undefined,
    itemName: string,
  ) => {
    const group = product.choiceGroups?.find(({ choiceItems }) =>
      choiceItems?.some(({ name }) => name === itemName),
    );
    const item = group?.choiceItems?.find(({ name }) => name === itemName);
    return operation(changed, group?.id ?? '', item?.id ?? '');
  };
  const bigger = press(dropdownPressProduct, product, '180 gr');
  return press(multipleSelectProduct, bigger, 'Soğan') ?? product;
}

async function fillBasket(channel: string, product: Product) {
  const { responseResult } = await tell(useCreateBasketItemMutation, {
    channel,
    VersionNumber: 1,
    cartItem: {
      productId: product.productId,
      productName: product.name,
      storeId: STORE,
      quantity: 2,
      itemOptions: itemOptionsOf(product) ?? [],
    },
  });
  expect(responseResult?.infoCode).toBe(0);
}

async function chooseCampaign(salesChannelId: string) {
  const brandStoreInfos = [{ brandId: 'tombul-burger', stores: [{ id: STORE }] }];
  const { pages } = await ask(() =>
    useGetCustomerCampaignQuery({ salesChannelId, brandStoreInfos, isStoreSpecific: true }, true),
  );
  const campaign = pages.find(({ campaignInfo }) => campaignInfo?.headerName === 'Burger Günleri');
  act(() => selectCampaign(campaign ?? {}));
}

async function orderWithCard(backend: ConnectedBackend, salesChannelId: string, addressId: string) {
  const card = {
    ccHolderName: 'Ada Demir',
    ccNo: '4242424242424242',
    expiryMonth: '12',
    expiryYear: '2040',
    cvv: '123',
    is3D: true,
  };
  const send = async (invoiceId?: string) => {
    const outcome = await placeOrder(
      {
        order: {
          addressId,
          salesChannelId,
          contactlessDelivery: false,
          dontPressDoorbell: true,
          orderNote: '',
          orderMode: null,
          location: { lat: '39.9208', lng: '32.8541' },
          paymentTypeIdList: ['1'],
          preOrderId: 'any',
        },
        payment: { payByCc: { ...card, invoiceId } },
      },
      'Delivery',
    );
    if (outcome.state !== 'done') throw new Error(outcome.state);
    return outcome.data;
  };

  const first = await send();
  expect(first.status.code).toBe(CheckoutPaymentTypeEnum.SECURE);
  const invoiceId = first.payment?.data?.[0]?.invoiceId ?? '';
  backend.world.bankChecks.confirm(invoiceId);
  const { status, order } = await send(invoiceId);
  expect(status.code).toBe(CheckoutPaymentTypeEnum.NONSECURE);
  return order ?? {};
}

async function follow({ world }: ConnectedBackend, { orderId = '' }: Order) {
  const statusNow = async () => {
    const { statusInfo } = await ask(() =>
      useOrderDetailQuery({ id: orderId, merchant: 'Delivery' }),
    );
    return statusInfo?.status;
  };
  expect(await statusNow()).toBe(OrderStatusCodeEnum.OrderReceived);
  world.clock.advance(2 * MINUTE);
  expect(await statusNow()).toBe(OrderStatusCodeEnum.OrderPreparing);
  world.clock.advance(3 * MINUTE);
  expect(await statusNow()).toBe(OrderStatusCodeEnum.OrderOnTheWay);

  jest.useFakeTimers();
  const { result, unmount } = renderHookWithApp(() => useGetCourierTracking(orderId, true));
  for (let looks = 0; looks < 20 && !result.current.data?.isDelivered; looks += 1) {
    await act(() => jest.advanceTimersByTimeAsync(5000));
  }
  unmount();
  jest.useRealTimers();
  expect(result.current.data?.isDelivered).toBe(true);
  expect(await statusNow()).toBe(OrderStatusCodeEnum.Delivered);
  expect(await ask(() => useActiveOrderQuery({ params: { ...list, pageNo: 1 } }))).toBeNull();
}

const list = {
  channel: MerchantChannelEnum.Delivery,
  orderParameterType: OrderParameterType.Active,
  pageSize: 10,
  enabled: true,
};

async function rate({ orderId = '' }: Order) {
  const questions = await ask(() => useOrderDeliveryPointTemplateQuery(true));
  const rated = await tell(() => useOrderDeliveryPointInfoMutation(orderId), {
    comment: 'Sıcacıktı',
    pointInfoV2Detail: questions.map((question) => ({
      ...question,
      point: 5,
      pointInfoV2SubDetail: [],
    })),
  });
  expect(rated?.orderId).toBe(orderId);

  const params = { ...list, orderParameterType: OrderParameterType.Last };
  const { pages } = await ask(() => usePreviousOrdersInfiniteScrollQuery({ params }));
  expect(pages).toMatchObject([
    { orderId, isPointedV2: true, pointInfoV2: { comment: 'Sıcacıktı' }, isRepeatableOrder: true },
  ]);
}

async function repeat({ orderId, salesChannelId }: Order) {
  const { responseResult } = await tell(useRepeatOrderMutation, {
    orderId,
    channel: salesChannelId,
    isDeleteCartApprove: false,
    isLocationDistanceConfirmed: false,
    isScheduledOrderApprove: false,
  });
  expect(responseResult?.infoCode).toBe(0);
}

/** What a query answers now, whatever the cache held before. */
async function ask<T>(
  useQuery: () => { data: T | undefined; isFetchedAfterMount: boolean; error: unknown },
): Promise<T> {
  const { result, unmount } = renderHookWithApp(useQuery);
  await waitFor(() => expect(result.current.isFetchedAfterMount).toBe(true));
  if (result.current.error) throw result.current.error;
  unmount();
  return result.current.data as T;
}

/** Runs a mutation once and gives the answer's data. */
async function tell<T, V>(
  useMutation: () => { mutateAsync: (variables: V) => Promise<{ data: T }> },
  variables: V,
): Promise<T> {
  const { result, unmount } = renderHookWithApp(useMutation);
  const { data } = await act(() => result.current.mutateAsync(variables));
  unmount();
  return data;
}
