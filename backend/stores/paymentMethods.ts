/*
 * Lists the ways to pay and picks some of them by code. Every entry starts from the online form,
 * and the other two builders override one field each.
 */
import {
  GroupNameEnum,
  PaymentMethodCode,
  type StorePaymentMethod,
} from '../../src/features/checkout/data/paymentMethod';

/**
 * The id has to be a numeral, because it also becomes the tender number: '5' gives 5, while a word
 * would give NaN.
 */
const online = (id: string, code: PaymentMethodCode, name: string): StorePaymentMethod => ({
  id,
  code,
  name,
  groupName: GroupNameEnum.online,
  isMealCardPayment: false,
  elTenderId: Number(id),
});

/** Everything that can be paid with somewhere in the town. */
export const PAYMENT_METHODS: StorePaymentMethod[] = [
  online('1', PaymentMethodCode.CreditCardOnline, 'Online Kredi/Banka Kartı'),
  online('2', PaymentMethodCode.Wallet, 'VeskoPay'),
  online('3', PaymentMethodCode.VeskoMoney, 'VeskoPara'),
  online('4', PaymentMethodCode.PartialPayment, 'Parçalı Ödeme'),
  mealCard('5', PaymentMethodCode.TicketCardOnline, 'Edenred Online'),
  mealCard('6', PaymentMethodCode.MetropolCardOnline, 'Metropol Online'),
  mealCard('7', PaymentMethodCode.MultinetOnline, 'Multinet Online'),
  atTheDoor('8', PaymentMethodCode.Cash, 'Kapıda Nakit'),
  atTheDoor('9', PaymentMethodCode.CreditCard, 'Kapıda Kredi Kartı'),
  atTheDoor('10', PaymentMethodCode.Multinet, 'Kapıda Multinet'),
  atTheDoor('11', PaymentMethodCode.Sodexo, 'Kapıda Sodexo'),
];

/**
 * The result keeps the order of the list, not of the arguments: asking for Cash and then Wallet
 * returns Wallet first. A repeated code adds nothing.
 */
export const paymentMethodsOf = (...codes: PaymentMethodCode[]): StorePaymentMethod[] =>
  PAYMENT_METHODS.filter(({ code }) => codes.includes(code));

/**
 * The list above calls this before its definition, which works for a function declaration but not
 * for a const.
 */
function mealCard(id: string, code: PaymentMethodCode, name: string): StorePaymentMethod {
  return { ...online(id, code, name), isMealCardPayment: true };
}

function atTheDoor(id: string, code: PaymentMethodCode, name: string): StorePaymentMethod {
  return { ...online(id, code, name), groupName: GroupNameEnum.offline };
}
