import { lazyScreen } from '#/ui/Screen/lazyScreen';
import type { HeaderAlone, RouteEntries } from '#/ui/Screen/routes';

import { HomeHeader } from './HomeHeader/HomeHeader';
import { SplitHeader } from './Split/SplitHeader';

export interface HomeRoutes {
  Split: HeaderAlone;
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
