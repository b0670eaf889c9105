import type * as Library from 'react-native-insider';
import type * as IdentifierLibrary from 'react-native-insider/src/InsiderIdentifier';

import { attempt } from './attempt';
import type {
  EngagementParameters,
  EngagementProduct,
  EngagementSettings,
  EngagementUser,
} from './engagement.types';

// The library cannot be imported: where its native part is missing, that alone ends the app.
/* eslint-disable @typescript-eslint/no-require-imports */
const library = attempt((): typeof Library => require('react-native-insider'))?.default;
const identifiers = attempt((): typeof IdentifierLibrary =>
  require('react-native-insider/src/InsiderIdentifier'),
);
/* eslint-enable @typescript-eslint/no-require-imports */

const user = library?.getCurrentUser();

let isStarted = false;
let onCallback: EngagementSettings['onCallback'] = () => undefined;

export function startEngagement({ partnerName, appGroup, ...settings }: EngagementSettings): void {
  if (!library || !user || !partnerName) return;
  onCallback = settings.onCallback;
  // The library never stops listening: after a second start it would report everything twice.
  const listener: typeof onCallback = isStarted
    ? () => undefined
    : (type, payload) => onCallback(type, payload);
  library.init(partnerName, appGroup, listener);
  isStarted = true;
}

/** Quiet: the phone delivers notifications without asking the user, and without a sound. */
export const registerForEngagementPush = (isQuiet: boolean): void =>
  library?.registerWithQuietPermission(isQuiet);

export const showEngagementPushInForeground = (): void => library?.setActiveForegroundPushView();

export const engagementUser: EngagementUser = {
  logIn({ userId, email, phoneNumber }, onDone) {
    if (!identifiers) return;
    const known = new identifiers.default();
    known.addUserID(userId).addEmail(email).addPhoneNumber(phoneNumber);
    user?.login(known, onDone);
  },
  logOut: () => user?.logout(),
  setProfile(profile) {
    user?.setBirthday(profile.birthday);
    user?.setAge(profile.age);
    user?.setGender(profile.gender);
    user?.setName(profile.name);
    user?.setSurname(profile.surname);
    user?.setEmailOptin(profile.emailOptin);
    user?.setSMSOptin(profile.smsOptin);
    user?.setLanguage(profile.language);
    user?.setPushOptin(profile.pushOptin);
    user?.setLocale(profile.locale);
  },
  setAttribute(name, value) {
    if (typeof value === 'boolean') user?.setCustomAttributeWithBoolean(name, value);
    else if (value !== undefined) user?.setCustomAttributeWithString(name, value);
  },
  setWholeNumber: (name, value) => user?.setCustomAttributeWithInt(name, value),
};

export function tagEngagementEvent(name: string, parameters: EngagementParameters = {}): void {
  const event = library?.tagEvent(name);
  Object.entries(parameters).forEach(([key, value]) => {
    if (typeof value === 'string') event?.addParameterWithString(key, value);
    else if (typeof value === 'boolean') event?.addParameterWithBoolean(key, value);
    else if (value) event?.addParameterWithArray(key, value);
  });
  event?.build();
}

export const reportHomePageVisit = (): void => library?.visitHomePage();

export const reportListingPageVisit = (names: string[]): void => library?.visitListingPage(names);

export const reportProductPageVisit = (product: EngagementProduct): void =>
  withProduct(product, (sdk, made) => sdk.visitProductDetailPage(made));

export function reportCartPageVisit(products: EngagementProduct[]): void {
  const sdk = library;
  sdk?.visitCartPage(products.map((product) => createProduct(sdk, product)));
}

export const reportAddedToCart = (products: EngagementProduct[]): void =>
  products.forEach((product) => withProduct(product, (sdk, made) => sdk.itemAddedToCart(made)));

export const reportRemovedFromCart = (productId: string): void =>
  library?.itemRemovedFromCart(productId);

export const reportCartCleared = (): void => library?.cartCleared();

export const reportPurchase = (saleId: string, product: EngagementProduct): void =>
  withProduct(product, (sdk, made) => sdk.itemPurchased(saleId, made));

export const reportSignUp = (): void => library?.signUpConfirmation();

type Sdk = NonNullable<typeof library>;

function withProduct(
  product: EngagementProduct,
  call: (sdk: Sdk, made: Library.InsiderProduct) => void,
) {
  if (library) call(library, createProduct(library, product));
}

/** The library empties the whole product when one of its main values is missing. */
function createProduct(sdk: Sdk, product: EngagementProduct): Library.InsiderProduct {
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

export const readRemoteFlag = (
  name: string,
  fallback: boolean,
  onAnswer: (value: boolean) => void,
): void =>
  library && isStarted
    ? library.getContentBoolWithName(name, fallback, ELEMENT, onAnswer)
    : onAnswer(fallback);
