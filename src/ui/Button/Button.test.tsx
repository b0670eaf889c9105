import { render, screen } from '@testing-library/react';

import { press } from '#test/press';
import { colors } from '../theme/colors';
import { Button, type ButtonProps } from './Button';

const colorNames = Object.entries(colors).map(([name, value]) => [rgb(value), name] as const);

/** The browser's way of writing a colour. */
function rgb(color: string) {
  const [red, green, blue] = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  return `rgb(${red}, ${green}, ${blue})`;
}

const nameOf = (color: string) => colorNames.find(([value]) => value === color)?.[1];

it.each<[ButtonProps, string | undefined, string]>([
  [{}, 'brand-red', 'BW-white'],
  [{ color: 'secondary' }, 'brand-blue', 'BW-white'],
  [{ color: 'tertiary', textColor: 'BW-jet' }, 'red-firetruck-dark', 'BW-jet'],
  [{ color: 'secondary', disabled: true }, 'BW-disable', 'BW-white'],
  [{ color: 'green-dark' }, 'green-dark', 'BW-white'],
  [{ variant: 'outlined' }, undefined, 'brand-red'],
  [{ variant: 'text', disabled: true }, undefined, 'BW-disable'],
])('draws %j on %s with a label in %s', (props, ground, label) => {
  render(<Button {...props} text="Devam Et" />);
  const { backgroundColor } = getComputedStyle(screen.getByRole('button', { name: 'Devam Et' }));
  expect(nameOf(backgroundColor)).toBe(ground);
  expect(nameOf(getComputedStyle(screen.getByText('Devam Et')).color)).toBe(label);
});

it('calls nothing while it is disabled', async () => {
  const onPress = jest.fn();
  const { rerender } = render(<Button onPress={onPress} />);
  await press('Button');
  rerender(<Button onPress={onPress} disabled />);
  await press('Button');
  expect(onPress).toHaveBeenCalledTimes(1);
});
