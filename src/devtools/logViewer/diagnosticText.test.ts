/*
 * Tests the time format and the cURL line. The last test lets a real shell take the line apart, so
 * it needs sh on the machine.
 */
import { execFileSync } from 'node:child_process';

import { diagnosticFormatDate, generateCurl } from './diagnosticText';

it('writes a recorded time on the phone’s clock', () => {
  // Months count from 0, so this is 2 March. It is built from local time and read back as local
  // time, so the expected text does not depend on the time zone.
  const time = new Date(2027, 2, 2, 3, 5, 7, 9).toISOString();
  expect(diagnosticFormatDate(time, 'short')).toBe('03:05:07.009');
  expect(diagnosticFormatDate(time, 'long')).toBe('02/03/2027 - 03:05:07.009');
});

it('writes a plain request without any escaping, and never the authorisation', () => {
  const headers = { language: 'tr-TR', Authorization: 'Bearer secret' };
  expect(generateCurl({ url: 'https://a.b/c', method: 'GET' })).toBe('curl -X GET "https://a.b/c"');
  expect(generateCurl({ url: 'https://a.b/c', method: 'POST', headers, data: { a: 1 } })).toBe(
    `curl -X POST "https://a.b/c" -H "language: tr-TR" -d '{"a":1}'`,
  );
});

it('passes recorded text through a shell as text', () => {
  const url = 'https://a.b/$(touch x)?`id`="\\';
  const data = `it's "$HOME" \\ '; id`;
  const line = generateCurl({ url, method: 'POST', headers: { x: '$(id)' }, data });
  // With printf in place of curl, nothing is sent and the shell prints each argument it understood
  // on a line of its own. The last line break gives the empty item at the end.
  const shown = execFileSync('sh', ['-c', line.replace(/^curl/, "printf '%s\\n'")]).toString();
  expect(shown.split('\n')).toEqual(['-X', 'POST', url, '-H', 'x: $(id)', '-d', data, '']);
});
