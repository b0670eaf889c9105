import { render, screen } from '@testing-library/react';

import { press } from '#test/press';
import { SwitchSegmentControl } from './SwitchSegmentControl';

const texts = {
  leftText: 'Ev',
  rightText: 'Dışarı',
  leftIcon: 'home',
  rightIcon: 'sun_fog',
} as const;
const active = () => screen.getByRole('tab', { selected: true }).textContent;

it('keeps the side that is pressed, and stays as it is when disabled', async () => {
  const { rerender } = render(<SwitchSegmentControl {...texts} />);
  expect(active()).toBe('Ev');
  await press('Dışarı', 'tab');
  expect(active()).toBe('Dışarı');

  rerender(<SwitchSegmentControl {...texts} checked="left" disable />);
  await press('Ev', 'tab');
  expect(active()).toBe('Dışarı');
});
