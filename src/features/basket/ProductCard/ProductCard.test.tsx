import { fireEvent, screen } from '@testing-library/react';

import { layOut } from '#test/layOut';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';

import { ProductCard } from './ProductCard';

const buttons = () =>
  screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));

test.each([
  [{ price: 1250 }, '1250,00 TL'],
  [{ price: 12.5, currency: '₺' }, '12,50 ₺'],
  [{ price: 25, discountedPrice: 20 }, '20,00 TL25,00 TL'],
  [{ price: 25, discountedPrice: 25 }, '25,00 TL'],
  [{ price: 25, discountedPrice: 0 }, '25,00 TL'],
  [{ price: 0 }, ''],
])('%j reads "%s"', (prices, text) => {
  const { container } = renderWithApp(<ProductCard {...prices} />);
  expect(container.textContent).toBe(text);
});

test.each([
  ['a suggestion can only be added', { count: 0, renderMinusButton: false }, ['Artır, Su']],
  ['the last one can only go', { count: 1 }, ['Sil, Su', 'Artır, Su']],
  ['more can become fewer', { count: 2 }, ['Azalt, Su', 'Artır, Su']],
  ['an ordered one stays', { type: 'horizontal', quantity: 3 } as const, []],
])('%s', (_, product, names) => {
  renderWithApp(<ProductCard name="Su" {...product} />);
  expect(buttons()).toEqual(names);
});

test('a button of the card does its own work alone', async () => {
  const [onPress, onPlus] = [jest.fn(), jest.fn()];
  renderWithApp(<ProductCard name="Su" count={2} onPress={onPress} onPlus={onPlus} />);
  await press('Artır, Su');
  expect([onPress, onPlus].map((handler) => handler.mock.calls.length)).toEqual([0, 1]);
  await press('Su');
  expect(onPress).toHaveBeenCalled();
});

test('who listens hears all that was chosen, and which price is the old one', () => {
  const product = { name: 'Menü', price: 25, discountedPrice: 20, onPress: jest.fn() };
  const description = 'Boy: Büyük\nSos: Ketçap\nİçecek: Kola';
  renderWithApp(
    <ProductCard type="horizontal" isSwipeable description={description} {...product} />,
  );
  expect(
    screen.getByRole('button', { name: /İçecek: Kola.*20,00 TL\s*Eski fiyat 25,00 TL/ }),
  ).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Sil' })).toBeNull();
});

test('many options are cut until all are wanted', () => {
  const description = 'Boy: Büyük\nNot: Sos: az\nSos: Ketçap';
  renderWithApp(<ProductCard type="horizontal" name="Menü" description={description} />);
  const shown = () => screen.queryAllByText('Ketçap', { exact: false, ignore: '[aria-hidden] *' });
  expect(shown()).toHaveLength(0);
  fireEvent.click(screen.getAllByText('Tümünü gör')[0] as HTMLElement);
  expect(shown()).not.toHaveLength(0);
});

test('so is a single group that takes many lines', () => {
  const description =
    'Çıkarılacak Malzemeler: Soğan, Domates, Turşu, Marul, Mayonez, Hardal, Ketçap';
  const { container } = renderWithApp(<ProductCard type="horizontal" description={description} />);
  const toggles = () => screen.queryAllByText('Tümünü gör', { ignore: '[aria-hidden] *' });
  expect(toggles()).toHaveLength(0);
  layOut(container.querySelector('[aria-hidden]'), { height: 66 });
  expect(toggles()).toHaveLength(1);
});

test('a swipe offers to delete', () => {
  const onDelete = jest.fn();
  renderWithApp(<ProductCard type="horizontal" isSwipeable onDelete={onDelete} />);
  fireEvent.click(screen.getByText('Sil'));
  expect(onDelete).toHaveBeenCalled();
});
