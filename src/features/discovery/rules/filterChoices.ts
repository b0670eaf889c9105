import type { CommerceArea } from '../data/commerceArea';
import type { RestaurantFilter } from '../data/restaurantFilter';

/** A filter with every choice in it, as the filter screen edits and saves it. Null leaves everything in. */
export const NO_CHOICES: RestaurantFilter = {
  minAveragePoint: null,
  sortBy: null,
  paymentMethods: null,
  commerceAreaId: null,
  minBasketAmount: null,
};

/** A saved filter may lack some choices; links also save a rating of 0, which is none. */
export const choicesOf = (saved: RestaurantFilter = {}): RestaurantFilter => ({
  minAveragePoint: saved.minAveragePoint || null,
  sortBy: saved.sortBy ?? null,
  paymentMethods: orNone(saved.paymentMethods),
  commerceAreaId: orNone(saved.commerceAreaId),
  minBasketAmount: saved.minBasketAmount ?? null,
});

const orNone = (chosen?: string[] | null) => (chosen?.length ? chosen : null);

export const isUnfiltered = (choices: RestaurantFilter): boolean =>
  Object.values(choices).every((choice) => choice === null);

/** Takes an entry out of a choice, or adds it at the end. */
export const toggled = (chosen: string[] | null | undefined, entry: string): string[] | null =>
  orNone(
    chosen?.includes(entry) ? chosen.filter((one) => one !== entry) : [...(chosen ?? []), entry],
  );

/** The map names kitchens by their ids, in the order of the list, and all of them by an empty one. */
export const ofListedKitchens = (
  choices: RestaurantFilter,
  kitchens?: CommerceArea[],
): RestaurantFilter => ({
  ...choices,
  commerceAreaId: kitchens
    ?.map(({ id }) => id)
    .filter((id) => choices.commerceAreaId?.includes(id)),
});
