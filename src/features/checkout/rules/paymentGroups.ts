import {
  GroupNameEnum,
  PaymentMethodCode,
  type StorePaymentMethod,
} from '#/features/checkout/data/paymentMethod';

type Methods = StorePaymentMethod[] | undefined;

/** What is paid when the order arrives. */
export const atTheDoor = (methods: Methods): StorePaymentMethod[] =>
  (methods ?? []).filter(({ groupName }) => groupName === GroupNameEnum.offline);

/** Meal cards that pay in the app. */
export const mealCardMethods = (methods: Methods): StorePaymentMethod[] =>
  (methods ?? []).filter(
    ({ groupName, isMealCardPayment }) => groupName === GroupNameEnum.online && isMealCardPayment,
  );

/** The store takes bank cards in the app: saved ones, typed ones, and those of the card network. */
export const onlineCardMethod = (methods: Methods): StorePaymentMethod | undefined =>
  methods?.find(
    ({ code, groupName }) =>
      code === PaymentMethodCode.CreditCardOnline && groupName === GroupNameEnum.online,
  );
