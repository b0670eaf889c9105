import {
  withoutCredentials,
  withoutCredentialsInAnswer,
  withoutCredentialsInUrl,
} from './credentials';

it('leaves credentials out at any depth, in records and in JSON text', () => {
  const body = { phone: 5, otpCode: '123456', cards: [{ id: 1, CVV: '000', ccNo: '4' }] };
  expect(withoutCredentials(body)).toEqual({ phone: 5, cards: [{ id: 1 }] });
  expect(withoutCredentials(JSON.stringify(body))).toBe('{"phone":5,"cards":[{"id":1}]}');
});

it('leaves them out of addresses and touches nothing else there', () => {
  expect(withoutCredentialsInUrl('users/confirm-email?verifiedKey=abc')).toBe(
    'users/confirm-email',
  );
  expect(withoutCredentialsInUrl('a?x=1%2C2&externalLoginToken=t&y=')).toBe('a?x=1%2C2&y=');
});

it('drops the answer that is a secret as a whole', () => {
  expect(
    withoutCredentialsInAnswer('pay/api/v1/masterpass/get-token', { data: 's' }),
  ).toBeUndefined();
});
