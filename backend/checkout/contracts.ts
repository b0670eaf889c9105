/*
 * Turns the order fields of a checkout request into two short HTML documents. Both carry the same
 * list of details and differ only in title and heading.
 */
import type { Fields } from '../core/fields';

/** The two documents of a distance sale, filled in for this order. */
export function contractsFor(order: Fields) {
  // An empty value drops its row below, so an order without a service fee has no such line instead
  // of a bare "TL".
  const rows = {
    Alıcı: order.text('userFullNameToBeDelivered'),
    'Teslimat adresi': order.text('deliverAddress'),
    'Fatura adresi': order.text('invoiceAddress'),
    'Teslimat ücreti': order.has('serviceFee') ? `${order.text('serviceFee')} TL` : '',
    'Toplam tutar': `${order.text('totalPrice')} TL`,
    'Ödeme yöntemi': order.texts('paymentNames').join(', '),
  };
  const details = Object.entries(rows)
    .filter(([, value]) => value)
    .map(([name, value]) => `<li>${name}: ${escaped(value)}</li>`)
    .join('');
  const document = (title: string, heading: string) => ({
    title,
    description: `<h2>${heading}</h2><ul>${details}</ul><p>Bu metin yerel geliştirme ortamı içindir ve hukuki bir geçerliliği yoktur.</p>`,
  });
  return [
    document('mv-information-form', 'Ön Bilgilendirme Formu'),
    document('mv-sales-contract', 'Mesafeli Satış Sözleşmesi'),
  ];
}

/**
 * The values come from the request and land in HTML, so characters that could start markup become
 * numeric references: "<" turns into the one with code 60.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);
