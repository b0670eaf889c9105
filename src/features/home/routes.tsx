import { lazyScreen } from '#/ui/Screen/lazyScreen';
import type { RouteEntries } from '#/ui/Screen/routes';

import { HomeHeader } from './HomeHeader/HomeHeader';
import { SplitHeader } from './Split/SplitHeader';

export interface HomeRoutes {
  /** The path of a link that has just been opened and belongs to no other page. */
  Split: { link?: string };
}

export const homeRoutes: RouteEntries<HomeRoutes> = {
  Split: {
    screen: lazyScreen(() => import('./Split/SplitScreen'), 'SplitScreen'),
    options: { header: () => <SplitHeader /> },
    isPrivate: false,
  },
};

/** The first of the main tabs. */
export const homeTab = {
  screen: lazyScreen(() => import('./Home/HomeScreen'), 'HomeScreen'),
  header: () => <HomeHeader />,
};
