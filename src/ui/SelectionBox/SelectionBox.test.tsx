import { fireEvent, render, screen } from '@testing-library/react';

import { CheckBox } from '../CheckBox/CheckBox';
import { RadioBox } from '../RadioBox/RadioBox';

it.each([
  ['checkbox', CheckBox],
  ['radio', RadioBox],
] as const)('asks for the opposite when a %s or its text is pressed', (role, Box) => {
  const onChange = jest.fn();
  const { rerender } = render(<Box checked title="Şimdi" onChange={onChange} />);
  fireEvent.click(screen.getByText('Şimdi'));
  expect(onChange.mock.calls).toEqual([[false]]);
  expect(screen.getByRole(role, { name: 'Şimdi', checked: true })).toBeTruthy();

  rerender(<Box disabled title="Şimdi" onChange={onChange} />);
  const box = screen.getByRole(role, { name: 'Şimdi', checked: false });
  fireEvent.click(box);
  expect(box.getAttribute('aria-disabled')).toBe('true');
  expect(onChange).toHaveBeenCalledTimes(1);
});
