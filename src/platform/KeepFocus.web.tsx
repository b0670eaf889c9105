import type { PropsWithChildren } from 'react';

/**
 * Around a control that belongs to a text field, such as its clear icon. A browser takes the focus from the
 * field as soon as something beside it is pressed; phones leave it there.
 */
export const KeepFocus = ({ children }: PropsWithChildren) => (
  <div onMouseDown={(event) => event.preventDefault()}>{children}</div>
);
