import { countryCallingCodes } from './countries';
import { phoneOf } from './phoneOf';

it.each([
  [{ telephone: '+905557778899', countryCode: '+90', countryShortCode: 'TR' }, 'TR +90 5557778899'],
  [{ telephone: '5557778899', countryCode: '+90' }, 'TR +90 5557778899'],
  [{ telephone: '+905557778899' }, 'TR +90 5557778899'],
  [{ telephone: '5557778899' }, 'TR +90 5557778899'],
  [{ telephone: '+4915123456789' }, 'DE +49 15123456789'],
  [{ telephone: '+4915123456789', countryCode: '+49' }, 'DE +49 15123456789'],
  [{ telephone: '+35840123', countryCode: '+358', countryShortCode: 'FI' }, 'FI +358 40123'],
  [{ telephone: '+447700900123' }, 'GB +44 7700900123'],
  [{ telephone: '+18765550123' }, 'JM +1876 5550123'],
  [{}, 'TR +90 '],
])('reads %o as %s', (saved, expected) => {
  const { telephone, countryCode, countryShortCode } = phoneOf(saved);
  expect(`${countryShortCode} ${countryCode} ${telephone}`).toBe(expected);
});

it('means the main country of a code that several share', () => {
  const shared = countryCallingCodes
    .map(({ callingCode }) => callingCode)
    .filter((callingCode, index, all) => all.indexOf(callingCode) < index);
  const meant = shared.map((countryCode) => phoneOf({ countryCode }).countryShortCode);
  expect([...new Set(meant)].sort().join(' ')).toBe('AU CW FI GB GP IT MA NO RE RU US');
});
