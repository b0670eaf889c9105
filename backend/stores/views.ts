import type { Position } from '../../src/platform/position.types';
import type { CartStoreInfo } from '../../src/features/basket/data/cart';
import type { Store } from '../../src/features/discovery/data/store';
import type { StoreDetail } from '../../src/features/restaurant/data/storeDetail';
import type { MerchantType } from '../../src/services/channel/merchant';
import { StoreStatus } from '../../src/services/enums/orderEnums';
import type { Session } from '../accounts/sessions';
import { distanceBetween } from '../places/distance';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { World } from '../world';
import { kitchenByCode } from './kitchens';
import { workingHoursOf } from './openingHours';
import { channelOf } from './products';
import type { Shop } from './shops';

/** For whom a restaurant is described: what is a favourite and how far it is differ from person to person. */
export interface Viewer {
  world: World;
  session: Session;
  position?: Position;
}

const OPERATION_TYPES = { Delivery: 0, Pickup: 1, QR: 3 } as const;

/** A restaurant as lists show it, for one channel. */
export function listEntry(shop: Shop, channel: MerchantType, viewer: Viewer): Store {
  const { brand } = shop;
  return {
    id: shop.id,
    name: shop.name,
    status: viewer.world.stores.statusOf(shop),
    orderOperationType: OPERATION_TYPES[channel],
    brandInfo: {
      brandId: brand.id,
      brandName: brand.name,
      brandImage: companyOf(shop).image,
      veskoParamEarnings: brand.earnings > 0,
      veskoParamEarningsValue: brand.earnings,
    },
    companyInfo: companyOf(shop),
    distanceInMeters: distanceOf(shop, viewer),
    minimumBasketAmount: shop.minimumBasketAmount,
    averageDeliveryTime: shop.deliveryMinutes,
    averagePoint: shop.averagePoint,
    totalComment: shop.totalComment,
    serviceFeeAmount: shop.serviceFee,
    isFavorite: isFavourite(shop, CHANNEL_IDS[channel], viewer),
    isPopular: shop.isPopular,
    isNewRestaurant: shop.isNew,
    isQROrderAvailable: shop.channels.includes('QR'),
    isSpecialToRestaurant: shop.campaignText !== undefined,
    commerceAreas: brand.kitchens.map((code) => ({ name: kitchenByCode(code).name })),
    latitude: shop.latitude,
    longitude: shop.longitude,
  };
}

/** A restaurant as its own page shows it. */
export function storeDetail(shop: Shop, salesChannelId: string, viewer: Viewer): StoreDetail {
  const { world, position } = viewer;
  const { orderOperationType, isSpecialToRestaurant, ...listed } = listEntry(
    shop,
    channelOf(salesChannelId) ?? 'Delivery',
    viewer,
  );
  return {
    ...listed,
    isActive: shop.isActive,
    campaignText: shop.campaignText,
    brandBonusEarningInfo: { bonusEarningValue: shop.brand.earnings },
    deliveryInfo: {
      minimumBasketAmount: shop.minimumBasketAmount,
      averageDeliveryTime: shop.deliveryMinutes,
      isCoordinateInCoverage: world.stores.serves(shop, salesChannelId, position),
    },
    contactInfo: { address: shop.address },
    financialInfo: {
      kepAddress: `${shop.brand.id}@kep.example`,
      companyIdentificationNumber: '0123456789012345',
    },
    paymentMethods: shop.paymentMethods,
    workingHoursList: workingHoursOf(shop, world.clock.now()),
    orderOperationInfos: [{ salesChannelId }],
  };
}

/** A restaurant as the lines of a basket carry it. */
export function cartStoreInfo(shop: Shop, salesChannelId: string, viewer: Viewer): CartStoreInfo {
  const { world } = viewer;
  const { brand } = shop;
  const slots = world.stores.shiftsOf(shop);
  return {
    id: shop.id,
    name: shop.name,
    brandName: brand.name,
    brandId: brand.id,
    brandInfo: { brandName: brand.name },
    companyInfo: companyOf(shop),
    contactInfo: { address: shop.address },
    deliveryInfo: { minimumBasketAmount: shop.minimumBasketAmount },
    distanceInMeters: distanceOf(shop, viewer),
    status: sellingState(shop, world),
    isActive: world.stores.isOpen(shop),
    isFavorite: isFavourite(shop, salesChannelId, viewer),
    isScheduledOrderAvailable: world.stores.takesScheduledOrders(shop),
    storeShifts: slots && { plan: { slots } },
    paymentMethods: shop.paymentMethods,
    serviceFeeAmount: shop.serviceFee,
    financialInfo: { taxInfo: { taxNumber: '1234567890' } },
  };
}

function sellingState(shop: Shop, { stores }: World): StoreStatus {
  const later = stores.takesScheduledOrders(shop);
  if (stores.isOpen(shop)) {
    return later
      ? StoreStatus.ActiveSales_ActiveScheduledOrder
      : StoreStatus.ActiveSalesPassiveScheduledOrder;
  }
  return later
    ? StoreStatus.PassiveSales_ActiveScheduledOrder
    : StoreStatus.PassiveSales_PassiveScheduledOrder;
}

const companyOf = ({ brand, hasNoPicture }: Shop) =>
  hasNoPicture
    ? {}
    : {
        image: `picture:brands/${brand.id}-cover.webp`,
        logo: `picture:brands/${brand.id}-logo.png`,
      };

const distanceOf = (shop: Shop, { position }: Viewer) =>
  position && Math.round(distanceBetween(shop, position));

const isFavourite = (shop: Shop, salesChannelId: string, { world, session }: Viewer) =>
  world.stores.favourites.has(session, salesChannelId, shop.id);
