/*
 * Translates the app's users, products and baskets into calls on the engagement service, and hands
 * remote values back to the app. insiderInit starts the service and routes its callbacks. The user
 * functions write profile fields and attributes onto one shared user object, while the page and
 * basket functions first map products into the service's own shape. Product ids in page visits,
 * basket additions and removals lose their hyphens the same way, which keeps them matching across
 * those reports.
 */
import type { PickupAddress } from '#/features/address/data/pickupAddress';
import type { UserProfile } from '#/features/auth/data/profile';
import type { Cart, CartItem } from '#/features/basket/data/cart';
import type { Product } from '#/features/restaurant/data/product';
import type { CatalogProduct } from '#/features/restaurant/data/storeCatalog';
import { quietly } from '#/platform/attempt';
import {
  engagementUser,
  readRemoteFlag,
  readRemoteNumber,
  registerForEngagementPush,
  reportAddedToCart,
  reportCartCleared,
  reportCartPageVisit,
  reportHomePageVisit,
  reportListingPageVisit,
  reportProductPageVisit,
  reportRemovedFromCart,
  reportSignUp,
  showEngagementPushInForeground,
  startEngagement,
  tagEngagementEvent,
} from '#/platform/engagement';
import { EngagementCallback, type EngagementProduct } from '#/platform/engagement.types';
import type { Merchant } from '#/services/channel/merchant';
import { env } from '#/services/env';
import { logger } from '#/services/logger/logger';

import { calculateUserAge } from './parameters/user';

/**
 * This is the platform's own object under a second name, so whoever imports it acts on the same
 * user as the functions below.
 */
export const insiderCurrentUser = engagementUser;

// Start

const CALLBACKS_WITH_LINK = [
  EngagementCallback.NOTIFICATION_OPEN,
  EngagementCallback.TEMP_STORE_CUSTOM_ACTION,
];

/** Campaigns have the service call back with a link: only the app's shell can follow it. */
export function insiderInit(followLink: (link?: string) => void): void {
  startEngagement({
    partnerName: env.INSIDER_PARTNER_NAME,
    appGroup: env.INSIDER_APP_GROUP,
    // Callbacks of other types are dropped. The link is undefined when the payload carries none,
    // so followLink has to cope with that.
    onCallback: (type, payload) => {
      if (!CALLBACKS_WITH_LINK.includes(type)) return;
      followLink(payload?.data?.insidermorvanta);
    },
  });
  registerForEngagementPush(false);
  showEngagementPushInForeground();
}

// The user and what they agree to

export function insiderSetUser(profile: UserProfile): void {
  // A failure while describing or logging in the user is logged and goes no further, so the two
  // attributes after the block are still set.
  try {
    // Birthday and age go out ahead of the login, and only when a birth date is known: new
    // Date(undefined) would be an invalid date.
    if (profile.birthDate) {
      insiderCurrentUser.setProfile({
        birthday: new Date(profile.birthDate),
        age: Number(calculateUserAge(profile.birthDate)),
      });
    }
    const identifiers = {
      userId: profile.uid,
      email: profile.email,
      phoneNumber: phoneWithCode(profile),
    };
    // The remaining profile fields are handed over as a callback, so they are written when logIn
    // runs it and not before.
    insiderCurrentUser.logIn(identifiers, () => describeUser(profile));
  } catch (error) {
    logger.error('catch : ', String(error));
  }
  // A team id of 4 is sent as the text '4'. Without a team the attribute is passed undefined.
  insiderCurrentUser.setAttribute('team', profile.teamId?.toString());
  insiderCurrentUser.setAttribute('city', profile.countryCode);
}

/** The number begins with its calling code, as a rule. */
function phoneWithCode({ countryCode, telephoneNumber }: UserProfile) {
  // With the code '+90', '5551112233' becomes '+905551112233'. A number that already begins with
  // the code is returned unchanged, so the code is never doubled. Without a code the number goes
  // out as it is, and without a number there is nothing to prefix.
  if (!countryCode || !telephoneNumber || telephoneNumber.startsWith(countryCode)) {
    return telephoneNumber;
  }
  return countryCode + telephoneNumber;
}

/** The service counts genders from 0, and 2 stands for none. */
const describeUser = (profile: UserProfile) =>
  insiderCurrentUser.setProfile({
    gender: profile.gender ? profile.gender - 1 : 2,
    name: profile.firstname ?? '',
    surname: profile.lastname ?? '',
    emailOptin: profile.isEmailPermitted,
    smsOptin: profile.isSmsPermitted,
    language: 'tr-tr',
    pushOptin: profile.isPushNotificationPermitted,
    locale: 'tr_TR',
  });

export const insiderLogout = (): void => insiderCurrentUser.logOut();

/**
 * Leaving the argument out sends false, so a permission that is not known counts as refused. The
 * two setters below keep the same rule, and each sends its own field alone.
 */
export const insiderSetEmailOptin = (emailOptin = false): void =>
  insiderCurrentUser.setProfile({ emailOptin });

export const insiderSetSMSOptin = (smsOptin = false): void =>
  insiderCurrentUser.setProfile({ smsOptin });

export const insiderSetPushOptin = (pushOptin = false): void =>
  insiderCurrentUser.setProfile({ pushOptin });

export const insiderSignUpConfirmation = (): void => reportSignUp();

// What the user did last

export const insiderCustomAttributeLastUsageType = (merchant?: Merchant): void =>
  insiderCurrentUser.setAttribute('last_usage_type', merchant);

export const insiderCustomAttributeLastVisitedMenuName = (productName?: string): void =>
  insiderCurrentUser.setAttribute('last_visited_menu_name', productName);

export const insiderCustomAttributeLastPurchasedBrand = (brandName?: string): void =>
  insiderCurrentUser.setAttribute('last_purchased_brand', brandName);

export const insiderCustomAttributeLastCampaignVisit = (campaignName?: string): void =>
  insiderCurrentUser.setAttribute('last_visited_campaign_name', campaignName);

export function insiderCustomAttributeLoginType(): void {
  insiderCurrentUser.setAttribute('login_type', 'App');
  insiderCurrentUser.setAttribute('last_login_type', 'App');
}

/** Reports what was in the basket that the user left: its total. */
export const insiderLastAbondonedBrand = (amount?: number | string): void =>
  insiderCurrentUser.setAttribute('last_abandoned_cart_amount', amount?.toString());

export const insiderLogoutSuccesfull = (isConfirmed: boolean): void =>
  insiderCurrentUser.setAttribute('logout_successful', isConfirmed);

/**
 * The part of a menu tab that is read here: a tab holds sections, and a section holds products
 * that may carry a brand name.
 */
interface VisitedMenuTab {
  id: string;
  data: { data: (CatalogProduct & { brandName?: string })[] }[];
}

/**
 * The name comes from the first product of the first section of the first tab, and the id from
 * that tab itself, so the order of the tabs matters. Missing tabs or empty lists give undefined.
 */
export const insiderLastVisitedBrand = quietly((tabs?: VisitedMenuTab[]) => {
  const tab = tabs?.[0];
  insiderCurrentUser.setAttribute('last_visited_brand_name', tab?.data[0]?.data[0]?.brandName);
  insiderCurrentUser.setAttribute('last_visited_brand_id', tab?.id);
});

export const insiderLastVisitedProduct = quietly((product?: Product) => {
  insiderCurrentUser.setAttribute('last_visited_product_id', product?.productId);
  insiderCurrentUser.setAttribute('last_visited_product_name', product?.name);
  insiderCurrentUser.setAttribute('last_visited_product_img', product?.imageUri);
  const price = product?.price;
  // 89.5 is sent as 90. A missing price stops at the && and is passed on as undefined, where
  // Math.round would give NaN.
  insiderCurrentUser.setWholeNumber('last_visited_product_price', price && Math.round(price));
});

// Values that the operator sets from outside

export const getContentIntWithName = (
  name: string,
  fallback = 0,
  onAnswer: (getValue: () => number) => void,
): void => readRemoteNumber(name, fallback, (value) => onAnswer(() => value));

/**
 * The answer is wrapped in a function, so the caller reads the flag with getValue(). Its value is
 * fixed when the answer arrives: calling getValue again later does not ask the service again. An
 * undefined fallback becomes false.
 */
export const getContentBoolWithName = (
  name: string,
  fallback = false,
  onAnswer: (getValue: () => boolean) => void,
): void => readRemoteFlag(name, fallback, (value) => onAnswer(() => value));

// Pages and the basket

export function insiderVisitHomePage(place?: PickupAddress): void {
  // The visit is reported without details, and the place follows as a tagged event of its own.
  // Without an address that event still goes out, with its fields undefined.
  reportHomePageVisit();
  tagEngagementEvent('home_page_visit', {
    city: place?.city,
    district: place?.district,
    neighbourhood: place?.neighbourhood,
  });
}

/**
 * The platform call takes a list, so the name is sent as a list of one.
 */
export const insiderVisitListingPage = (name: string): void => reportListingPageVisit([name]);

export const insiderVisitProductDetailPage = quietly(
  (product?: Product & { quantity?: number }) => {
    // A product visit also updates the user's last visited menu name, before the visit itself is
    // reported.
    insiderCustomAttributeLastVisitedMenuName(product?.name);
    // Only the first sales channel's prices are used. When there are none, the price fields are
    // undefined and the currency attribute falls back to 'TRY'.
    const price = product?.pricesBasedOnSalesChannel?.[0];
    reportProductPageVisit({
      id: insiderProductIdClear(product?.productId),
      name: product?.name,
      imageUrl: product?.imageUri,
      price: price?.price,
      currency: price?.currency,
      salePrice: price?.discountedPrice,
      quantity: product?.quantity,
      attributes: {
        brand_name: product?.brandInfo?.name,
        brand_id: insiderProductIdClear(product?.brandInfo?.id),
        merchant_id: insiderProductIdClear(product?.merchantInfo?.id),
        currency: insiderProductIdClear(price?.currency ?? 'TRY'),
      },
    });
  },
);

export const insiderVisitCartPage = quietly((cart?: Cart | null) =>
  reportCartPageVisit(productsOf(cart)),
);

export const insiderAddedToCart = quietly((cart?: Cart | null) =>
  reportAddedToCart(productsOf(cart)),
);

/**
 * A removal is told by the id alone, so it must have the same form as in the additions: 'a-b-c' is
 * removed as 'abc'.
 */
export const insiderItemRemovedFromCart = (productId?: string): void =>
  reportRemovedFromCart(insiderProductIdClear(productId));

export const insiderCartCleared = (): void => reportCartCleared();

/** The service takes no hyphens in ids, and back ends may write a number. */
export const insiderProductIdClear = (id: string | number = ''): string =>
  String(id).replaceAll('-', '');

/**
 * Keeps the order of the basket's lines. A missing basket, or one without a list of lines, gives
 * an empty list, so the reports still have something to send.
 */
function productsOf(cart?: Cart | null): EngagementProduct[] {
  // The code belongs to the whole basket, so all its lines carry the same mark. The presence of a
  // code decides, not isApplied.
  const isCampaign = Boolean(cart?.cart?.campaign?.campaignCode);
  return (cart?.cart?.items ?? []).map((line) => productOf(line, isCampaign));
}

/**
 * A line has a single unit price, which fills both price and salePrice. Two pieces at 90 are sent
 * as 90, 90 and a quantity of 2; the line's amount of 180 is not sent.
 */
const productOf = (line: CartItem, isCampaign: boolean): EngagementProduct => ({
  id: insiderProductIdClear(line.productId),
  name: line.productName,
  imageUrl: line.productImage,
  price: line.price,
  currency: 'TRY',
  salePrice: line.price,
  quantity: line.quantity,
  attributes: {
    brand_id: line.brandId,
    product_name: line.productName,
    product_image: line.productImage,
    store_id: line.storeId,
    brand_name: line.storeInfo?.brandInfo?.brandName,
    is_campaign: isCampaign,
  },
});
