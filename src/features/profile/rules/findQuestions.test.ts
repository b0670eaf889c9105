/*
 * Pins down how a group title and a search text select questions, including repeated titles,
 * unknown titles and Turkish letters.
 */
import { findQuestions } from './findQuestions';

const group = (questionGroupTitle: string, ...questions: [string, string][]) => ({
  questionGroupTitle,
  iconUrl: 'card',
  questions: questions.map(([questionText, answer]) => ({ questionText, answer })),
});

const groups = [
  group('Ödeme', ['İade ne zaman?', 'Üç gün']),
  group('Sipariş', ['Irmak tatlısı', 'Vardır']),
  group('Ödeme', ['Kapıda ödeme', 'Nakit']),
];

// Lowercasing ignores the locale: "NAKİT" gains a combining dot and misses "Nakit", while "Irmak"
// becomes "irmak", which holds "i" but not "ırmak".
it.each([
  ['Ödeme', '', ['İade ne zaman?']],
  ['Ödeme', 'NAKİT', []],
  ['Ödeme', 'nakit', ['Kapıda ödeme']],
  ['Ödeme', 'i', ['İade ne zaman?']],
  ['Sipariş', 'i', ['Irmak tatlısı']],
  ['Sipariş', 'ırmak', []],
  ['Kargo', '', []],
])('finds in "%s" what "%s" asks for', (title, search, found) => {
  const questions = findQuestions(groups, title, search);
  expect(questions.map(({ questionText }) => questionText)).toEqual(found);
});
