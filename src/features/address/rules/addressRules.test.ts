import { hasSpecialCharacters } from './addressRules';

it.each([
  ['5/A', false],
  ['12-B (arka kapı), Şişli. ğüöç', false],
  ['', false],
  ['No:5', true],
  ['Bestekâr Sokak', true],
  ['Ali’nin yeri', true],
  ['٣', true],
])('finds what cannot be printed in "%s": %p', (text, expected) => {
  expect(hasSpecialCharacters(text)).toBe(expected);
});
