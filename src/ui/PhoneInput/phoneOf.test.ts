import { phoneOf } from './phoneOf';

it.each([
  [{ telephone: '+905557778899', countryCode: '+90', countryShortCode: 'TR' }, 'TR +90 5557778899'],
  [{ telephone: '5557778899', countryCode: '+90' }, 'TR +90 5557778899'],
  [{ telephone: '+905557778899' }, 'TR +90 5557778899'],
  [{ telephone: '5557778899' }, 'TR +90 5557778899'],
  [{ telephone: '+4915123456789' }, 'DE +49 15123456789'],
  [{ telephone: '+4915123456789', countryCode: '+49' }, 'DE +49 15123456789'],
  [{ telephone: '+35840123', countryCode: '+358', countryShortCode: 'FI' }, 'FI +358 40123'],
  [{}, 'TR +90 '],
])('reads %o as %s', (saved, expected) => {
  const { telephone, countryCode, countryShortCode } = phoneOf(saved);
  expect(`${countryShortCode} ${countryCode} ${telephone}`).toBe(expected);
});
