import { ValidationError } from 'yup';

export type FieldErrors<Values> = { [Name in keyof Values]?: string };

/** What a schema of `yup` can do, also one that depends on the values. */
export interface FormRules {
  validateSync: (values: unknown, options: { abortEarly: boolean }) => unknown;
}

/** The message of each field's first broken rule. An empty text counts as missing. */
export function firstErrors<Values extends object>(
  rules: FormRules,
  values: Values,
): FieldErrors<Values> {
  const given = Object.fromEntries(Object.entries(values).filter(([, value]) => value !== ''));
  try {
    rules.validateSync(given, { abortEarly: false });
    return {};
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error;
    const messages = error.inner.map(({ path = '', message }) => [path, message] as const);
    return Object.fromEntries(messages.reverse()) as FieldErrors<Values>;
  }
}
