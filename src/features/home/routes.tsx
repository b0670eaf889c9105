import { Header } from '#/ui/Header/Header';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import type { HeaderAlone, RouteEntries } from '#/ui/Screen/routes';

export interface HomeRoutes {
  Split: HeaderAlone;
}

export const homeRoutes: RouteEntries<HomeRoutes> = {
  Split: {
    screen: lazyScreen(() => import('./ChannelChoice/ChannelChoiceScreen'), 'ChannelChoiceScreen'),
    options: { header: () => <Header isLogo isBack={false} /> },
    isPrivate: false,
  },
};
