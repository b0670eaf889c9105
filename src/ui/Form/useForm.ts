import { useState } from 'react';

import { useOneAtATime } from '../Touchable/useOneAtATime';
import { changesOf } from './changesOf';
import { type FieldErrors, firstErrors, type FormRules } from './firstErrors';

interface FormOptions<Values> {
  /** May change when an answer arrives: what a person has entered stays. */
  initial: Values;
  rules: FormRules;
  /**
   * Called with valid values alone, and not again before its promise has ended. Once they are saved and stand in
   * `initial`, it calls `forget`: the fields then follow `initial` again, save those that were changed meanwhile.
   */
  onSubmit: (values: Values, forget: () => void) => unknown;
}

export interface Form<Values> {
  values: Values;
  /** What the fields hold as long as nobody changes them. */
  initial: Values;
  /** What is wrong now, whether it is shown or not. */
  errors: FieldErrors<Values>;
  isValid: boolean;
  /** Whether any field holds something else than at first. */
  isChanged: boolean;
  isSubmitting: boolean;
  /** The fields that say what is wrong with them. */
  touched: { [Name in keyof Values]?: boolean };
  set: (changes: Partial<Values>) => void;
  touch: (name: keyof Values, isTouched?: boolean) => void;
  /** Touches every field, and hands the values on if they are valid. */
  submit: () => void;
}

/** Keeps only what a person has entered. Everything else follows from it while drawing. */
export function useForm<Values extends object>(options: FormOptions<Values>): Form<Values> {
  const { initial, rules, onSubmit } = options;
  const [entered, setEntered] = useState<Partial<Values>>({});
  const [touched, setTouched] = useState<Form<Values>['touched']>({});
  const [hand, isSubmitting] = useOneAtATime(onSubmit);

  const values = { ...initial, ...entered };
  const names = Object.keys(values) as (keyof Values)[];
  const errors = firstErrors(rules, values);
  const isValid = Object.keys(errors).length === 0;

  const forget = (saved: Values) => setEntered((current) => changesOf(saved, current));

  return {
    values,
    initial,
    errors,
    isValid,
    isChanged: names.some((name) => values[name] !== initial[name]),
    isSubmitting,
    touched,
    set: (changes) => setEntered((current) => ({ ...current, ...changes })),
    touch: (name, isTouched = true) => setTouched((current) => ({ ...current, [name]: isTouched })),
    submit: () => {
      setTouched(Object.fromEntries(names.map((name) => [name, true])) as typeof touched);
      if (isValid) hand(values, () => forget(values));
    },
  };
}
