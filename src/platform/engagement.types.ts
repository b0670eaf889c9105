/** Why the engagement service calls the app back. The numbers are the service's. */
export enum EngagementCallback {
  NOTIFICATION_OPEN = 0,
  INAPP_BUTTON_CLICK = 1,
  TEMP_STORE_PURCHASE = 2,
  TEMP_STORE_ADDED_TO_CART = 3,
  TEMP_STORE_CUSTOM_ACTION = 4,
  INAPP_SEEN = 5,
}

/** What comes with a callback; `data` holds the fields that a campaign was given. */
export interface EngagementPayload {
  data?: Record<string, string | undefined>;
}

export interface EngagementSettings {
  /** Without it the service is not started. */
  partnerName: string;
  appGroup: string;
  onCallback: (type: EngagementCallback, payload?: EngagementPayload) => void;
}

interface EngagementIdentifiers {
  userId?: string;
  email?: string;
  phoneNumber?: string;
}

interface EngagementProfile {
  birthday?: Date;
  age?: number;
  /** 0 male, 1 female, 2 anything else. */
  gender?: number;
  name?: string;
  surname?: string;
  emailOptin?: boolean;
  smsOptin?: boolean;
  language?: string;
  pushOptin?: boolean;
  locale?: string;
}

/** Whoever uses the app now, as the engagement service knows them. An absent value changes nothing. */
export interface EngagementUser {
  logIn: (identifiers: EngagementIdentifiers, onDone: () => void) => void;
  logOut: () => void;
  setProfile: (profile: EngagementProfile) => void;
  setAttribute: (name: string, value?: string | boolean) => void;
  setWholeNumber: (name: string, value?: number) => void;
}

export interface EngagementProduct {
  id: string;
  name?: string;
  imageUrl?: string;
  price?: number;
  currency?: string;
  salePrice?: number;
  quantity?: number;
  attributes: Record<string, string | boolean | undefined>;
}

/** A text, a list or a yes or no for each name. Absent values are not sent. */
export type EngagementParameters = Record<
  string,
  string | boolean | readonly unknown[] | undefined
>;
