import { act, renderHook } from '@testing-library/react';

import type { Product } from '#/features/restaurant/data/product';

import { RestaurantDetailProvider, useProductSelected } from './RestaurantDetailProvider';

const answer: Product = {
  productId: '1',
  name: 'Menü',
  pricesBasedOnSalesChannel: [{ salesChannelId: '10', price: 50, currency: 'TL' }],
  choiceGroups: [
    {
      id: 'sauce',
      name: 'Sos',
      actionWayInfo: { value: 1 },
      isRequired: true,
      min: 2,
      choiceItems: ['ketchup', 'mayonnaise', 'mustard'].map((id) => ({
        id,
        name: id,
        isDefault: false,
      })),
    },
  ],
};

function select(product: Product | undefined) {
  const shown = { product };
  const { result, rerender } = renderHook(useProductSelected, {
    wrapper: ({ children }) => (
      <RestaurantDetailProvider product={shown.product} salesChannelId="10">
        {children}
      </RestaurantDetailProvider>
    ),
  });
  const selection = () => {
    if (!result.current) throw new Error('No selection');
    return result.current;
  };
  const show = (next: Product) => {
    shown.product = next;
    rerender();
  };
  return { selection, show };
}

test('refuses too few choices, then gives all that were tapped at once', () => {
  const { selection } = select(answer);
  expect(selection().currency).toBe('TL');

  act(() => expect(selection().createOrUpdate()).toBeNull());
  expect(selection().error).toBe(true);

  const { handleMultipleSelect } = selection();
  act(() => {
    handleMultipleSelect('sauce', 'ketchup');
    handleMultipleSelect('sauce', 'mustard');
  });
  act(() =>
    expect(
      selection()
        .createOrUpdate()
        ?.map(({ choiceItemId }) => choiceItemId),
    ).toEqual(['ketchup', 'mustard']),
  );
  expect(selection().error).toBe(false);
});

test('a product that comes later, or anew, starts afresh', () => {
  const { selection, show } = select(undefined);
  expect(selection().createOrUpdate()).toBeUndefined();

  show(answer);
  act(() => selection().handleMultipleSelect('sauce', 'ketchup'));
  show({ ...answer });
  expect(selection().product).toEqual(answer);

  show({ ...answer, choiceGroups: [] });
  act(() => expect(selection().createOrUpdate()).toEqual([]));
});
