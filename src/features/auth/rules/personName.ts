import { string } from 'yup';

const LETTERS = /^[a-zA-ZçşıöğüÇŞİÖĞÜ\s.]+$/;

/** A given name or a surname, with what each broken rule says. */
export const personName = (texts: {
  onlyLetters: string;
  required: string;
  min: string;
  max: string;
}) =>
  string()
    .matches(LETTERS, texts.onlyLetters)
    .required(texts.required)
    .min(2, texts.min)
    .max(50, texts.max);
