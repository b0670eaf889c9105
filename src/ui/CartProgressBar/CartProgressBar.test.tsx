import { render } from '@testing-library/react';

import { CartProgressBar } from './CartProgressBar';

it('shows until the progress reaches its maximum, and again when it falls back', () => {
  const bar = (progress: number) => (
    <CartProgressBar progress={progress} progressMax={150} text="Ürün ekle" />
  );
  const { container, rerender } = render(bar(0));
  expect(container.textContent).toBe('Ürün ekle');

  rerender(bar(150));
  expect(container.textContent).toBe('');

  rerender(bar(149.99));
  expect(container.textContent).toBe('Ürün ekle');
});
