import type { Form } from '#/ui/Form/useForm';

import type { AddressFormValues } from '../rules/addressForm';
import { specialCharacterError } from '../rules/addressRules';

/**
 * How a field of the form shows what is wrong with it. Letters that no label can print are named at once;
 * what is missing turns red with the first try to save.
 */
export function fieldMarks(form: Form<AddressFormValues>, name: keyof AddressFormValues) {
  const error = form.errors[name];
  const isSpecial = error !== undefined && error === specialCharacterError();
  return {
    isError: isSpecial || (form.touched[name] === true && error !== undefined),
    helpText: isSpecial ? error : undefined,
  };
}
