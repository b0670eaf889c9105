import { GroupNameEnum, type StorePaymentMethod } from '#/features/checkout/data/paymentMethod';

/** What can be paid in the app comes before what is paid at the door. */
export function paymentMethodNames(methods: StorePaymentMethod[] = []): string {
  const isAtTheDoor = ({ groupName }: StorePaymentMethod) => groupName === GroupNameEnum.offline;
  return [...methods.filter((method) => !isAtTheDoor(method)), ...methods.filter(isAtTheDoor)]
    .map(({ name }) => name)
    .join(', ');
}
