import type { RestaurantFilter } from '../data/restaurantFilter';

/**
 * Reads the filter of a link, such as "paymentMethods=1,2,cuisineCode=BURGER,sortBy=1": a name with its first
 * value, then further values of the same name.
 */
export function parseFilters(text?: string): RestaurantFilter {
  const fields: [name: string, values: string[]][] = [];
  for (const piece of text?.split(',') ?? []) {
    const [first = '', value] = piece.split('=');
    if (value !== undefined) fields.push([first, [value]]);
    else fields.at(-1)?.[1].push(first);
  }
  return Object.assign({}, ...fields.map(([name, values]) => filterField(name, values)));
}

function filterField(name: string, values: string[]): RestaurantFilter {
  const [first = ''] = values;
  switch (name) {
    case 'paymentMethods':
      return { paymentMethods: values };
    case 'cuisineCode':
      return { commerceAreaId: values.map((code) => code.replace(/2c/gi, '&')) };
    case 'minAveragePoint':
      return { minAveragePoint: numberIn(first) };
    case 'sortBy':
      return { sortBy: numberIn(first) };
    case 'minBasketAmount':
      return { minBasketAmount: first === 'null' ? null : numberIn(first) };
    default:
      return {};
  }
}

/** Links come from outside: what is no number counts as absent. */
function numberIn(text: string): number | undefined {
  const value = text.trim() === '' ? NaN : Number(text);
  return Number.isNaN(value) ? undefined : value;
}
