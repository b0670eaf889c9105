import type { en } from './en';
import { englishAlone } from './englishAlone';
import { tr } from './tr';

/** A key that one of the text tables holds. */
export type TextKey = keyof typeof tr | keyof typeof en;

/** A later table answers first. */
const texts = new Map<string, string>([englishAlone, tr].flatMap(Object.entries));

/** The values that fill the placeholders of a text, such as "{{price}}". */
export type TextValues = Record<string, string | number>;

/**
 * What may be looked up. A key that is written out must stand in a table, and one with a variable
 * part must fit at least one key there. A plain `string` always passes: it may hold a key that was
 * built at run time, or a text that is already translated.
 */
export type LookupKey<Key extends string> = string extends Key
  ? Key
  : [Extract<TextKey, Key>] extends [never]
    ? TextKey
    : Key;

/**
 * Gives the text of a key in Turkish, else in English, else the key itself. Placeholders without a
 * value stay as they are, so that a later lookup of the text can fill them.
 */
export function translate<Key extends string>(key: LookupKey<Key>, values?: TextValues): string {
  const text = texts.get(key) ?? key;
  if (!values) return text;
  return text.replace(/{{(\w+)}}/g, (placeholder, name) =>
    // The back end may have sent nothing.
    name in values ? String(values[name] ?? '') : placeholder,
  );
}

/** Whether a key that was built at run time has a text. */
export const hasText = (key: string): boolean => texts.has(key);

/** The lookup for a component. The tables come with the app's code: there is never anything to wait for. */
export const useTranslate = (): typeof translate => translate;
