import { isAtTill } from './tillPayment';

const at = '2027-03-01T12:00:00Z';
const spending = { id: '1', amount: 40, transactionDate: at };
const order = { createdAt: '2027-03-01T12:00:30Z', paymentInfo: { totalAmount: 40 } };

it.each([
  ['an order explains it', spending, [order], false],
  ['the order costs more', spending, [{ ...order, paymentInfo: { totalAmount: 41 } }], true],
  [
    'the order was paid in parts',
    spending,
    [{ ...order, paymentInfo: { totalAmount: 90, payments: [{ amount: 50 }, { amount: 40 }] } }],
    false,
  ],
  [
    'the order is still to be paid there',
    spending,
    [
      {
        ...order,
        paymentInfo: {
          totalAmount: 40,
          payments: [{ amount: 40, b2BInfo: { paymentTypeGroupNameCode: 'Offline' } }],
        },
      },
    ],
    true,
  ],
  ['it was ordered at the restaurant', spending, [{ ...order, isQrOrder: true }], true],
  ['the order is older', spending, [{ ...order, createdAt: '2027-03-01T11:50:00Z' }], true],
  ['it has no time', { ...spending, transactionDate: undefined }, [order], true],
])('says whether a spending was at a till, when %s', (_, payment, orders, expected) => {
  expect(isAtTill(payment, [payment], orders)).toBe(expected);
});

it('finds the payment at a till beside an equal one of an order', () => {
  const other = { ...spending, id: '2' };
  expect(isAtTill(spending, [spending, other], [order])).toBe(true);
});
