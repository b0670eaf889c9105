import type { Form } from './useForm';

type TextName<Values> = {
  [Name in keyof Values]-?: Values[Name] extends string ? Name : never;
}[keyof Values];

/** What a text field needs of its form: `<Input {...textField(form, 'email')} />`. */
export const textField = <Values extends object>(form: Form<Values>, name: TextName<Values>) => ({
  value: String(form.values[name]),
  onChangeText: (text: string) => form.set({ [name]: text } as Partial<Values>),
  ...fieldError(form, name),
});

/** How any field shows what is wrong with it, once it is touched. */
export function fieldError<Values>(form: Form<Values>, name: keyof Values) {
  const message = form.touched[name] ? form.errors[name] : undefined;
  return { isError: message !== undefined, helpText: message };
}
