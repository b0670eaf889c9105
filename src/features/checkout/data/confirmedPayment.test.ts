import {
  forgetPaymentsAfterOrder,
  keepConfirmedPayment,
  type PaymentTerms,
  readConfirmedPayment,
} from './confirmedPayment';
import { keepNetworkPayment, readPaidCard } from './networkMoney';

const card = { id: 0, cardToken: 'card' };
const atNetwork: PaymentTerms = {
  amount: 330,
  chosen: { payByMasterpass: { salesChannel: '10', token: 'card' } },
};
/** The same card, which was chosen in another channel and has stayed chosen. */
const chosenElsewhere = { payByMasterpass: { salesChannel: '20', token: 'card' } };
const atBank: PaymentTerms = {
  amount: 330,
  chosen: { payByCc: { cardToken: 'card', is3D: true, isStoredCard: true } },
};

it('keeps what the card network has taken while people pay in another way', () => {
  const paid = { payByMasterpass: { salesChannel: '10', token: 'paid' } };
  keepNetworkPayment(atNetwork, paid, card);
  keepConfirmedPayment(atBank, atBank.chosen);
  expect(readConfirmedPayment(atNetwork)).toEqual(paid);
  expect(readConfirmedPayment(atBank)).toEqual(atBank.chosen);
  expect(readConfirmedPayment({ ...atNetwork, chosen: chosenElsewhere })).toEqual(paid);

  forgetPaymentsAfterOrder(atBank.chosen);
  expect(readConfirmedPayment(atNetwork)).toEqual(paid);
  expect(readConfirmedPayment(atBank)).toBeUndefined();

  expect(readPaidCard(atNetwork)).toEqual(card);
  expect(readPaidCard({ ...atNetwork, amount: 331 })).toBeUndefined();

  forgetPaymentsAfterOrder(paid);
  expect(readConfirmedPayment(atNetwork)).toBeUndefined();
});
