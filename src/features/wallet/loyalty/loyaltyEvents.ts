import { fullstoryEvent } from '#/analytics/fullstory';

const PAGE = 'WalletVeskoMoney';

export const walletVeskomoneyPageViewEvent = (
  balance: number | undefined,
  hasActivities: boolean,
): void =>
  fullstoryEvent('w_veskomoney_page_view', {
    page: PAGE,
    veskomoney_balance: balance,
    veskomoney_activities: hasActivities,
  });

export const walletVeskomoneyInfoClickEvent = (): void =>
  fullstoryEvent('w_veskomoney_info_click', { page: PAGE });

export const walletVeskomoneyAllActivitiesClickEvent = (): void =>
  fullstoryEvent('w_veskomoney_all_activities_click', { page: PAGE });
