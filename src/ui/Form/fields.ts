import type { PickerItem } from '../WheelPicker/WheelPicker';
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

/** What a field needs whose value is picked from a list: `<DropdownInput {...choiceField(form, 'gender', genders)} />`. */
export function choiceField<Values, Name extends keyof Values>(
  form: Form<Values>,
  name: Name,
  data: PickerItem<Values[Name]>[],
) {
  const initialIndex = data.findIndex(({ value }) => value === form.values[name]);
  return {
    data,
    initialIndex,
    value: data[initialIndex]?.title,
    onSelected: (_index: number, item?: PickerItem<Values[Name]>) => {
      if (!item) return;
      const change: Partial<Values> = {};
      change[name] = item.value;
      form.set(change);
    },
    ...fieldError(form, name),
  };
}

/** How any field shows what is wrong with it, once it is touched. */
export function fieldError<Values>(form: Form<Values>, name: keyof Values) {
  const message = form.touched[name] ? form.errors[name] : undefined;
  return { isError: message !== undefined, helpText: message };
}
