/**
 * What people have changed in a form. Sent with the record as it is by then, it leaves alone what another phone has
 * changed meanwhile.
 */
export const changesOf = <Values extends object>(initial: Values, values: Partial<Values>) =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => value !== initial[name as keyof Values]),
  ) as Partial<Values>;
