import type {
  EngagementParameters,
  EngagementProduct,
  EngagementSettings,
  EngagementUser,
} from './engagement.types';
import { presentOnly } from './eventParameters';
import { fed } from './feed';
import { record } from './recorder';

export const startEngagement = (settings: EngagementSettings): void =>
  record('engagement', 'start', settings);

export const registerForEngagementPush = (isQuiet: boolean): void =>
  record('engagement', 'registerForPush', isQuiet);

export const showEngagementPushInForeground = (): void =>
  record('engagement', 'showPushInForeground');

export const engagementUser: EngagementUser = {
  logIn(identifiers, onDone) {
    record('engagement', 'logIn', presentOnly({ ...identifiers }));
    onDone();
  },
  logOut: () => record('engagement', 'logOut'),
  setProfile: (profile) => record('engagement', 'setProfile', presentOnly({ ...profile })),
  setAttribute: recordAttribute,
  setWholeNumber: recordAttribute,
};

function recordAttribute(name: string, value?: string | boolean | number) {
  if (value !== undefined) record('engagement', 'setAttribute', name, value);
}

export const tagEngagementEvent = (name: string, parameters: EngagementParameters = {}): void =>
  record('engagement', 'tagEvent', name, presentOnly(parameters));

export const reportHomePageVisit = (): void => record('engagement', 'visitHomePage');

export const reportListingPageVisit = (names: string[]): void =>
  record('engagement', 'visitListingPage', names);

export const reportProductPageVisit = (product: EngagementProduct): void =>
  record('engagement', 'visitProductPage', product);

export const reportCartPageVisit = (products: EngagementProduct[]): void =>
  record('engagement', 'visitCartPage', products);

export const reportAddedToCart = (products: EngagementProduct[]): void =>
  record('engagement', 'addedToCart', products);

export const reportRemovedFromCart = (productId: string): void =>
  record('engagement', 'removedFromCart', productId);

export const reportCartCleared = (): void => record('engagement', 'cartCleared');

export const reportPurchase = (saleId: string, product: EngagementProduct): void =>
  record('engagement', 'purchase', saleId, product);

export const reportSignUp = (): void => record('engagement', 'signUp');

export const readRemoteNumber = (
  name: string,
  fallback: number,
  onAnswer: (value: number) => void,
): void => {
  record('engagement', 'readRemoteNumber', name, fallback);
  const value = fed(name);
  onAnswer(typeof value === 'number' ? value : fallback);
};

export const readRemoteFlag = (
  name: string,
  fallback: boolean,
  onAnswer: (value: boolean) => void,
): void => {
  record('engagement', 'readRemoteFlag', name, fallback);
  const value = fed(name);
  onAnswer(typeof value === 'boolean' ? value : fallback);
};
