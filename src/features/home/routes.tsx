import type { ReactNode } from 'react';

import { Boundary } from '#/ui/Screen/Boundary';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import type { RouteEntries } from '#/ui/Screen/routes';

import { HomeHeader } from './HomeHeader/HomeHeader';
import { SplitHeader } from './Split/SplitHeader';

export interface HomeRoutes {
  /** The path of a link that has just been opened and belongs to no other page. */
  Split: { link?: string };
}

/** Headers lie outside their screen's boundary. A fault in one costs no more than the header. */
const withoutFault = (header: ReactNode) => <Boundary fallback={() => null}>{header}</Boundary>;

export const homeRoutes: RouteEntries<HomeRoutes> = {
  Split: {
    screen: lazyScreen(() => import('./Split/SplitScreen')),
    options: { header: () => withoutFault(<SplitHeader />) },
    isPrivate: false,
  },
};

/** The first of the main tabs. */
export const homeTab = {
  screen: lazyScreen(() => import('./Home/HomeScreen')),
  header: () => withoutFault(<HomeHeader />),
};
