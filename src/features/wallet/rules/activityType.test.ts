import { activityTypeOf } from './activityType';

it.each([
  ['P2BPayment', 'Harcama'],
  ['InstantTransfer', 'Diğer İşlem'],
  [undefined, ''],
])('calls the kind %s "%s"', (transactionType, text) => {
  expect(activityTypeOf({ transactionType })).toBe(text);
});
