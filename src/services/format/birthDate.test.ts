import { birthDateOf, formatBirthDate } from './birthDate';

test('a picked day stays that day on the way to the back end and back', () => {
  const picked = birthDateOf(Date.parse('1990-05-03T00:00:00+03:00'));
  expect(JSON.stringify(picked)).toBe('"1990-05-03T00:00:00.000Z"');
  expect(formatBirthDate(picked)).toBe('03/05/1990');
});

test.each([
  ['1990-05-03T00:00:00', '03/05/1990'],
  ['1990-05-03T00:00:00+03:00', '03/05/1990'],
  ['1990-05-03', '03/05/1990'],
  ['', ''],
  [null, ''],
])('%s reads as "%s"', (stored, text) => expect(formatBirthDate(stored)).toBe(text));
