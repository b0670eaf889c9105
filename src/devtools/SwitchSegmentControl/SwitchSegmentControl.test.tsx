import { fireEvent, render, screen } from '@testing-library/react';

import { SwitchSegmentControl } from './SwitchSegmentControl';

const texts = {
  leftText: 'Ev',
  rightText: 'Dışarı',
  leftIcon: 'home',
  rightIcon: 'sun_fog',
} as const;
const active = () => screen.getByRole('tab', { selected: true }).textContent;

it('keeps the side that is pressed, and stays as it is when disabled', () => {
  const { rerender } = render(<SwitchSegmentControl {...texts} />);
  expect(active()).toBe('Ev');
  fireEvent.click(screen.getByRole('tab', { name: 'Dışarı' }));
  expect(active()).toBe('Dışarı');

  rerender(<SwitchSegmentControl {...texts} checked="left" disable />);
  fireEvent.click(screen.getByRole('tab', { name: 'Ev' }));
  expect(active()).toBe('Dışarı');
});
