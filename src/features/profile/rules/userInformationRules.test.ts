/*
 * Checks which message each field of the form gets for a given set of values.
 */
import { firstErrors } from '#/ui/Form/firstErrors';

import { userInformationRules } from './userInformationRules';

/**
 * The case's values are spread last, so they replace the valid names and a case lists just what it
 * tests.
 */
const faults = (values: object) =>
  firstErrors(userInformationRules, { firstname: 'Deniz', lastname: 'Yılmaz', ...values });

it.each([
  [{ firstname: 'Ş. Irmak Gül', email: '' }, {}],
  [{ firstname: '' }, { firstname: 'Ad alanı boş bırakılamaz.' }],
  [{ firstname: 'A' }, { firstname: 'Ad alanı en az iki karakter olmalıdır.' }],
  [{ lastname: 'Y3' }, { lastname: 'Soyad alanına harf yazılmalıdır.' }],
  [{ email: 'deniz@example' }, { email: 'E-mail uygun formatta değil.' }],
  [{ email: 'deniz@example.com' }, {}],
])('finds in %j the faults %j', (values, expected) => {
  expect(faults(values)).toEqual(expected);
});
