/*
 * Checks that masking keeps first letters, word lengths and repeated spaces.
 */
import { maskName } from './comments';

test.each([
  ['abc de f', 'a** d* f'],
  ['a', 'a'],
  ['ab  c', 'a*  c'],
])('"%s" is shown as "%s"', (name, masked) => expect(maskName(name)).toBe(masked));
