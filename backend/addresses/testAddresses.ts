import { addressFieldsOf } from '../places/places';
import type { Addresses } from './addresses';

/** What Deniz and Ekin have saved. backend/README.md lists it. */
export function addTestAddresses(addresses: Addresses): void {
  const deniz = phone('+905551112233');
  addresses.add('1', {
    ...deniz,
    ...addressFieldsOf('Kızılay'),
    id: '101',
    name: 'Ev',
    type: 1,
    street: 'Karanfil Sokak',
    buildingNumber: '14',
    floorNumber: '3',
    flatNumber: '7',
    description: 'Zil çalışmıyor, gelince ara lütfen.',
  });
  addresses.add('1', {
    ...deniz,
    ...addressFieldsOf('Kavaklıdere'),
    id: '102',
    name: 'Ofis',
    type: 2,
    street: 'Tunus Caddesi',
    buildingNumber: '52',
    buildingName: 'Tunus Plaza',
    floorNumber: '5',
    flatNumber: '21',
  });
  addresses.add('1', {
    ...deniz,
    ...addressFieldsOf('Ayrancı'),
    id: '103',
    name: 'Parktaki bank',
    type: 3,
    isComeOut: true,
    description: 'Parkın güney girişi, havuzun yanındaki bank',
  });
  addresses.add('1', {
    ...deniz,
    ...addressFieldsOf('Caferağa'),
    id: '104',
    name: 'Anneannem',
    type: 3,
    street: 'Moda Caddesi',
    buildingNumber: '88',
    flatNumber: '2',
    forceAddressUpdate: true,
    isValidAddress: false,
  });

  addresses.add('2', {
    ...phone('+905554445566'),
    ...addressFieldsOf('Bahçelievler'),
    id: '201',
    name: 'Ev',
    type: 1,
    street: 'Aşkabat Caddesi',
    buildingNumber: '31',
    flatNumber: '4',
  });
  addresses.add('2', {
    ...phone('+905554445566'),
    ...addressFieldsOf('Kavaklıdere'),
    id: '202',
    name: 'İş',
    type: 2,
    street: 'Bestekâr Sokak',
    buildingNumber: '7',
    flatNumber: '12',
    isValidAddress: false,
  });

  addresses.add('4', {
    ...addressFieldsOf('Kızılay'),
    id: '401',
    name: 'Otel',
    type: 3,
    isComeOut: false,
    street: 'Konur Sokak',
    buildingNumber: '5',
    flatNumber: '312',
    telephone: '+4915123456789',
    countryCode: '+49',
    countryShortCode: 'DE',
  });
}

const phone = (telephone: string) => ({
  isComeOut: false,
  telephone,
  countryCode: '+90',
  countryShortCode: 'TR',
});
