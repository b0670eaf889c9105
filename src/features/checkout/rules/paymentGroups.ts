import {
  GroupNameEnum,
  PaymentMethodCode,
  type StorePaymentMethod,
} from '#/features/checkout/data/paymentMethod';
import type { AppSettings } from '#/services/appSettings/appSettings';

import { isMealCardCode } from './mealCards';

type Methods = StorePaymentMethod[] | undefined;

/** What is paid when the order arrives. */
export const atTheDoor = (methods: Methods): StorePaymentMethod[] =>
  (methods ?? []).filter(({ groupName }) => groupName === GroupNameEnum.offline);

/** From this amount on nobody pays at the door, in lira. NaN is no limit. */
export const limitAtDoor = (settings: AppSettings | undefined): number =>
  parseFloat(String(settings?.delivery?.generalInformation?.maxPaymentAtDoorAmount));

/** Meal cards that pay in the app. It can do nothing with those of a provider that it doesn't know. */
export const mealCardMethods = (methods: Methods): StorePaymentMethod[] =>
  (methods ?? []).filter(
    ({ code, groupName, isMealCardPayment }) =>
      groupName === GroupNameEnum.online && isMealCardPayment && isMealCardCode(code),
  );

/** The store takes bank cards in the app: saved ones, typed ones, and those of the card network. */
export const onlineCardMethod = (methods: Methods): StorePaymentMethod | undefined =>
  methods?.find(
    ({ code, groupName }) =>
      code === PaymentMethodCode.CreditCardOnline && groupName === GroupNameEnum.online,
  );
