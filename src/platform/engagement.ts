/*
 * Passes what the user does in the app on to the Insider library, and reads values that are set
 * remotely. The library and its current user are fetched once, while the module loads; where they
 * are missing, reports do nothing. Most calls go through withLibrary or withUser, which swallow
 * failures, so that a report can't disturb the screen that makes it. The remote reads work
 * differently: they need a successful startEngagement first, and always have a fallback to answer
 * with.
 */
import type * as Library from 'react-native-insider';
import type * as IdentifierLibrary from 'react-native-insider/src/InsiderIdentifier';

import { attempt, report } from './attempt';
import type {
  EngagementParameters,
  EngagementProduct,
  EngagementSettings,
  EngagementUser,
} from './engagement.types';

// The library cannot be imported: where its native part is missing, that alone ends the app.
/* eslint-disable @typescript-eslint/no-require-imports */
const library = attempt((): typeof Library => require('react-native-insider'))?.default;
/**
 * Loaded apart from the library: if only this fails, logging in does nothing and the rest still
 * works.
 */
const identifiers = attempt((): typeof IdentifierLibrary =>
  require('react-native-insider/src/InsiderIdentifier'),
);
/* eslint-enable @typescript-eslint/no-require-imports */

const user = library?.getCurrentUser();

type Sdk = NonNullable<typeof library>;
type User = NonNullable<typeof user>;

/**
 * The call runs at once, not later. Both an exception and a rejected promise that it returns are
 * swallowed.
 */
const withLibrary = (call: (sdk: Sdk) => void) => report(() => library && call(library));
const withUser = (call: (known: User) => void) => report(() => user && call(user));

/**
 * Decides which listener a start hands over, and whether remote values are asked for at all.
 */
let isStarted = false;
let onCallback: EngagementSettings['onCallback'] = () => undefined;

/**
 * Without a partner name nothing is started, and remote reads keep answering with their fallback.
 */
export function startEngagement({ partnerName, appGroup, ...settings }: EngagementSettings): void {
  if (!library || !user || !partnerName) return;
  // Replaced before init, so that an event that comes during the start already finds the new
  // callback.
  onCallback = settings.onCallback;
  // The library never stops listening: after a second start it would report everything twice.
  const listener: typeof onCallback = isStarted
    ? () => undefined
    : (type, payload) => onCallback(type, payload);
  library.init(partnerName, appGroup, listener);
  // Set only after init has returned: if it throws, the next start hands over the forwarding
  // listener again.
  isStarted = true;
}

/** Quiet: the phone delivers notifications without asking the user, and without a sound. */
export const registerForEngagementPush = (isQuiet: boolean): void =>
  withLibrary((sdk) => sdk.registerWithQuietPermission(isQuiet));

export const showEngagementPushInForeground = (): void =>
  withLibrary((sdk) => sdk.setActiveForegroundPushView());

export const engagementUser: EngagementUser = {
  // Only the library's login gets onDone. Where the library or its identifiers are missing nobody
  // calls it, so a caller can't count on it.
  logIn: ({ userId, email, phoneNumber }, onDone) =>
    withUser((one) => {
      if (!identifiers) return;
      const known = new identifiers.default();
      known.addUserID(userId).addEmail(email).addPhoneNumber(phoneNumber);
      one.login(known, onDone);
    }),
  logOut: () => withUser((one) => one.logout()),
  // All setters share one guarded call: if one throws, those after it are skipped without a word.
  setProfile: (profile) =>
    withUser((one) => {
      one.setBirthday(profile.birthday);
      one.setAge(profile.age);
      one.setGender(profile.gender);
      one.setName(profile.name);
      one.setSurname(profile.surname);
      one.setEmailOptin(profile.emailOptin);
      one.setSMSOptin(profile.smsOptin);
      one.setLanguage(profile.language);
      one.setPushOptin(profile.pushOptin);
      one.setLocale(profile.locale);
    }),
  setAttribute: (name, value) =>
    withUser((one) => {
      // False and an empty text are passed on; undefined is skipped and leaves the attribute
      // untouched.
      if (typeof value === 'boolean') one.setCustomAttributeWithBoolean(name, value);
      else if (value !== undefined) one.setCustomAttributeWithString(name, value);
    }),
  // Numbers need their own way in, as setAttribute hands everything but booleans over as text.
  setWholeNumber: (name, value) => withUser((one) => one.setCustomAttributeWithInt(name, value)),
};

export const tagEngagementEvent = (name: string, parameters: EngagementParameters = {}): void =>
  withLibrary((sdk) => {
    const event = sdk.tagEvent(name);
    Object.entries(parameters).forEach(([key, value]) => {
      // An empty text and false are still added, and so is an empty list; undefined is left out.
      if (typeof value === 'string') event.addParameterWithString(key, value);
      else if (typeof value === 'boolean') event.addParameterWithBoolean(key, value);
      else if (value) event.addParameterWithArray(key, value);
    });
    // Has to come last, when all parameters are on the event.
    event.build();
  });

export const reportHomePageVisit = (): void => withLibrary((sdk) => sdk.visitHomePage());

export const reportListingPageVisit = (names: string[]): void =>
  withLibrary((sdk) => sdk.visitListingPage(names));

/**
 * The product is made inside the guarded call, so a failure there is swallowed too.
 */
export const reportProductPageVisit = (product: EngagementProduct): void =>
  withLibrary((sdk) => sdk.visitProductDetailPage(createProduct(sdk, product)));

export const reportCartPageVisit = (products: EngagementProduct[]): void =>
  withLibrary((sdk) => sdk.visitCartPage(products.map((product) => createProduct(sdk, product))));

/**
 * Each product has its own guarded call: one that fails doesn't hold back the others. In a cart
 * page visit it would take the whole list with it.
 */
export const reportAddedToCart = (products: EngagementProduct[]): void =>
  products.forEach((product) =>
    withLibrary((sdk) => sdk.itemAddedToCart(createProduct(sdk, product))),
  );

export const reportRemovedFromCart = (productId: string): void =>
  withLibrary((sdk) => sdk.itemRemovedFromCart(productId));

export const reportCartCleared = (): void => withLibrary((sdk) => sdk.cartCleared());

export const reportPurchase = (saleId: string, product: EngagementProduct): void =>
  withLibrary((sdk) => sdk.itemPurchased(saleId, createProduct(sdk, product)));

export const reportSignUp = (): void => withLibrary((sdk) => sdk.signUpConfirmation());

/** The library empties the whole product when one of its main values is missing. */
function createProduct(sdk: Sdk, product: EngagementProduct): Library.InsiderProduct {
  // A product with only the id "a" is made from "a", "", [], "", 0 and "TRY", so no main value is
  // undefined.
  const made = sdk.createNewProduct(
    product.id,
    product.name ?? '',
    [],
    product.imageUrl ?? '',
    product.price ?? 0,
    product.currency ?? 'TRY',
  );
  made.setSalePrice(product.salePrice).setQuantity(product.quantity);
  Object.entries(product.attributes).forEach(([key, value]) => {
    // Sorted by type as in setAttribute: an undefined value is not set at all.
    if (typeof value === 'boolean') made.setCustomAttributeWithBoolean(key, value);
    else if (value !== undefined) made.setCustomAttributeWithString(key, value);
  });
  return made;
}

const ELEMENT = 1;

/** A number that the operator sets from outside. A service that is not started has only the fallback. */
export const readRemoteNumber = (
  name: string,
  fallback: number,
  onAnswer: (value: number) => void,
): void =>
  library && isStarted
    ? library.getContentIntWithName(name, fallback, ELEMENT, onAnswer)
    : onAnswer(fallback);

/**
 * Works like readRemoteNumber. With the fallback, onAnswer runs before this returns, and what it
 * throws reaches the caller.
 */
export const readRemoteFlag = (
  name: string,
  fallback: boolean,
  onAnswer: (value: boolean) => void,
): void =>
  library && isStarted
    ? library.getContentBoolWithName(name, fallback, ELEMENT, onAnswer)
    : onAnswer(fallback);
