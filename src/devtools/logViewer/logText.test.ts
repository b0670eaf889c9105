/*
 * Tests the texts that the viewer shows and shares: JSON laid out one member a line, the replies
 * for absent or unwritable values, and the masking of secrets in sections and in the cURL line.
 */
import { logEntry } from './sampleLog';
import { curlText, jsonText, requestBodyText } from './logText';

const circular: Record<string, unknown> = {};
// JSON.stringify throws on a record that contains itself, and jsonText has to answer with a text
// all the same.
circular.self = circular;

it.each([
  ['a record, one member a line', jsonText({ a: [1] }), '{\n "a": [\n  1\n ]\n}'],
  ['nothing', jsonText(undefined), 'None'],
  ['what cannot be written', jsonText(circular), ''],
  ['a JSON text, laid out', requestBodyText('{"a":1}'), '{\n "a": 1\n}'],
  ['another text, as a JSON string', requestBodyText('say "a"'), '"say \\"a\\""'],
  ['no request body', requestBodyText(undefined), 'None'],
])('writes %s', (_, text, expected) => {
  expect(text).toBe(expected);
});

it('masks what opens an account or a card, wherever it stands', () => {
  // The names differ in case, sit inside a list, and one holds a record, which is masked as a
  // whole.
  const secrets = { data: [{ CVV: '000', refreshToken: { a: 's3cret' } }], id: 7 };
  const headers = { authorization: 'Bearer s3cret', language: 'tr' };
  const entry = logEntry({
    baseURL: 'https://api.example.com',
    request: { headers, body: JSON.stringify(secrets) },
  });

  expect(jsonText(headers)).toBe('{\n "authorization": "Bearer •••",\n "language": "tr"\n}');
  expect(JSON.parse(requestBodyText(entry.request.body))).toEqual({
    data: [{ CVV: '•••', refreshToken: '•••' }],
    id: 7,
  });
  // The section shows the authorization header masked, while the command leaves it out.
  expect(curlText(entry)).toBe(
    'curl -X POST "https://api.example.com/mv/merchant/api/v1/cart/get-user-cart-summary"' +
      ` -H "language: tr" -d '{"data":[{"CVV":"•••","refreshToken":"•••"}],"id":7}'`,
  );
});
