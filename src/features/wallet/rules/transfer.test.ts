import { numberForForm, searchContacts, sendableAmount, transferRules } from './transfer';

const contact = (number: string, givenName = 'Ali', familyName = 'Kaya') => ({
  givenName,
  familyName,
  phoneNumbers: [{ number }],
});

it.each([
  [500, { monthlyOutgoingTotal: 300, maxBalance: 1 }, 300],
  [200, { monthlyOutgoingTotal: 300, maxBalance: 1 }, 200],
  [500, { monthlyOutgoingTotal: 0, maxBalance: 1 }, 500],
  [500, { monthlyOutgoingTotal: 300, maxBalance: 0 }, 500],
  [undefined, { monthlyOutgoingTotal: 300, maxBalance: 1 }, NaN],
])('of a balance of %p with %p lets people send %p', (balance, limits, sendable) =>
  expect(sendableAmount(balance, limits)).toBe(sendable),
);

it.each([
  ['(0555) 444 55 66', true],
  ['+90 555 444 55 66', true],
  // As long as a number at home.
  ['+53 5 444 5566', false],
  ['+49 151 23456789', false],
  ['', false],
])('takes the number %p of a contact: %p', (number, isTaken) =>
  expect(
    transferRules(10).isValidSync({ amount: '10', phoneNumber: numberForForm(contact(number)) }),
  ).toBe(isTaken),
);

it.each([
  ['ali', ['Ali', 'Ece']],
  ['444', ['Ali']],
  ['nobody', ['Ali', 'Ece', 'Can']],
])('finds for %p %p', (text, names) => {
  const people = [
    contact('(0555) 4 44', 'Ali'),
    contact('1', 'Ece', 'Vuralili'),
    contact('2', 'Can'),
  ];
  expect(searchContacts(people, text).map(({ givenName }) => givenName)).toEqual(names);
});
