import type { CatalogProduct, CatalogTab } from '#/features/restaurant/data/storeCatalog';

import {
  getLayoutRectangleObjects,
  PRODUCT_CARD_HEIGHT,
  SUB_TAB_TITLE_HEIGHT,
  TAB_GAP,
  type TabRectangle,
  VERTICAL_PRODUCT_CARD_HEIGHT,
} from './menuLayout';

/** One line of the menu. Its place is known before it is drawn; `y` counts from the menu's top. */
export type MenuRow = { key: string; y: number; height: number } & (
  | { kind: 'title'; label: string }
  | { kind: 'card'; product: CatalogProduct }
  | { kind: 'pair'; products: CatalogProduct[] }
  | { kind: 'space' }
);

const GRID_PADDING = 16;

/** The menu line by line, so that a long one costs no more than what is in sight. */
export function menuRowsOf(tabs: CatalogTab[]): MenuRow[] {
  const rows: MenuRow[] = [];
  let y = 0;
  const add = (row: MenuRow) => {
    rows.push(row);
    y += row.height;
  };
  const addSpace = (key: string, height: number) => add({ kind: 'space', key, y, height });

  for (const tab of tabs) {
    for (const { id, label, direction, data } of tab.data) {
      const key = `${tab.id}/${id}`;
      add({ kind: 'title', key, y, height: SUB_TAB_TITLE_HEIGHT, label });
      if (direction === 'vertical') {
        addSpace(`${key}/above`, GRID_PADDING);
        for (let first = 0; first < data.length; first += 2) {
          const products = data.slice(first, first + 2);
          const height = VERTICAL_PRODUCT_CARD_HEIGHT;
          add({ kind: 'pair', key: `${key}/${first}`, y, height, products });
        }
        addSpace(`${key}/below`, GRID_PADDING);
      } else {
        data.forEach((product, position) =>
          add({
            kind: 'card',
            key: `${key}/${product.id}/${position}`,
            y,
            height: PRODUCT_CARD_HEIGHT,
            product,
          }),
        );
      }
    }
    addSpace(`${tab.id}/end`, TAB_GAP);
  }
  return rows;
}

/** Where each tab stands, in offsets of the list: `header` is the whole header's height, `pinned` what stays of it. */
export function tabRectangles(tabs: CatalogTab[], header: number, pinned: number): TabRectangle[] {
  let previous: TabRectangle | undefined;
  return tabs.map((tab, index) => {
    previous = getLayoutRectangleObjects(tab, index, header, pinned, previous);
    return previous;
  });
}

const VIEWABLE_SHARE = 0.23;

/** What is in sight of the list: from which offset on, and how much. */
export interface Sight {
  offset: number;
  height: number;
}

/** The tab that the list shows: the first that is wholly in sight or covers enough of it. */
export function viewableTab(
  tabs: TabRectangle[],
  { offset, height }: Sight,
  pinned: number,
): number | undefined {
  const top = offset - pinned;
  const bottom = top + height;
  const index = tabs.findIndex((tab) => {
    const end = tab.y + tab.height;
    if (tab.y >= top && end <= bottom) return true;
    return Math.min(end, bottom) - Math.max(tab.y, top) >= VIEWABLE_SHARE * height;
  });
  return index === -1 ? undefined : index;
}
