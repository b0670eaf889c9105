import { describeError, withoutSecrets, withoutSecretsInAnswer } from './secrets';

it.each([
  [
    'records',
    { phone: 5, otpCode: '123456', cards: [{ id: 1, CVV: '000', ccNo: '4', expiryYear: '2031' }] },
  ],
  ['meal cards', { phone: 5, cards: [{ id: 1, apmUserIdentity: '6036819041742253' }] }],
])('leaves secrets out at any depth, in records and in JSON text: %s', (_, body) => {
  expect(withoutSecrets(body)).toEqual({ phone: 5, cards: [{ id: 1 }] });
  expect(withoutSecrets(JSON.stringify(body))).toBe('{"phone":5,"cards":[{"id":1}]}');
});

it.each([
  ['users/confirm-email?verifiedKey=abc', 'users/confirm-email'],
  ['a?x=1%2C2&externalLoginToken=t&y=', 'a?x=1%2C2&y='],
  ['a?%74oken=t', 'a'],
  ['GET https://a.b/c?externalLoginToken=t failed. Again?', 'GET https://a.b/c failed. Again?'],
  ['[link] a?token=t', '[link] a'],
  ['Refused: {"cvv":"000","id":1,"ccNo": 4111}', 'Refused: {"cvv":"•••","id":1,"ccNo": •••}'],
  ['Sent {"body":"{\\"cvv\\":\\"000\\"}"', 'Sent {"body":"{\\"cvv\\":\\"•••\\"}"'],
])('leaves them out of what a text quotes: %s', (text, expected) => {
  expect(withoutSecrets(text)).toBe(expected);
});

it.each(['pay/api/v1/masterpass/get-token', 'mv/merchant/api/v1/qr/generate-qr'])(
  'drops the answer that is a secret as a whole: %s',
  (url) => {
    expect(withoutSecretsInAnswer(url, { data: { code: '123456' } })).toBeUndefined();
  },
);

it('tells of an error what happened, and nothing of what was sent', () => {
  const error = Object.assign(new TypeError('No answer from a?token=t'), { config: 'secret' });
  expect(JSON.parse(describeError(error))).toEqual({
    name: 'TypeError',
    message: 'No answer from a',
  });
});
