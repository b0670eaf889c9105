/*
 * Provides the main button's label, its press handler and a flag for a press that still waits. A
 * press checks the position, reports the event, selects or removes the campaign, and then asks a
 * rule function where to go. If that can't be told yet, the press is remembered, and an effect
 * finishes it once the restaurants arrive or their query fails. Both ways share the same
 * navigation step, so a late answer leads to the same place as an immediate one.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { readPickupAddress } from '#/features/address/data/pickupAddress';
import { useAddress } from '#/features/address/useAddress';
import {
  codeOfCampaign,
  isSelectedCode,
  removeSelectedOffer,
  selectCampaign,
  useSelectCampaignCode,
} from '#/features/basket/data/selectedOffer';
import { SlugEnum, type Store } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';
import { openLink } from '#/platform/appLinks';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import {
  CampaignAndCouponsFromPageEnums as FromPage,
  CampaignsAndCouponPageName,
  type Campaign,
} from '../data/campaign';
import {
  applyPromotionButtonClickEvent,
  campaignApplyEvent,
  promotionButtonClickEvent,
} from '../events';
import { campaignTarget } from '../rules/campaignTarget';
import { useTakeAwayPlace } from '../useTakeAwayPlace';
import { useAskForPosition } from './useAskForPosition';

const PAGE = 'Campaign Detail Page';

interface MainButton {
  campaign?: Campaign;
  /** Absent until they have been asked for. */
  restaurants?: Store[];
  /**
   * The error both triggers a new fetch on a press and ends a wait that can't succeed.
   */
  around: { error: unknown; isFetching: boolean; refetch: () => unknown };
  openRestaurant: (storeId: string, productIds?: string[]) => void;
  /** A take-away customer has to say which restaurant. */
  askForRestaurant: () => void;
}

/** Uses the campaign: for the order in the checkout, else where it can be used. */
export function useMainButton({
  campaign,
  restaurants,
  around,
  openRestaurant,
  askForRestaurant,
}: MainButton) {
  const { navigation, params } = useScreen<'CampaignDetailCheckout'>();
  const { fromPage } = params;
  const isCheckout = fromPage === FromPage.Checkout;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const channelIds = useSalesChannelId();
  const lookAroundAddress = useTakeAwayPlace();
  const askForPosition = useAskForPosition();
  // Compares the selected code with this campaign's, which decides between applying and removing
  // in the checkout.
  const isSelected = isSelectedCode(useSelectCampaignCode(), codeOfCampaign(campaign));
  const isPickup = merchant === MerchantEnum.Pickup;
  // The campaign's own button name is used outside the checkout only. In the checkout the label
  // has to tell whether a press applies or removes the campaign.
  const text =
    (!isCheckout && campaign?.campaignInfo?.buttonName) ||
    translate(isCheckout && isSelected ? 'campaignDetail.remove' : 'campaignDetail.submit');

  /** The button has been pressed, and its restaurants are still on their way. */
  const [isAwaited, setIsAwaited] = useState(false);

  const press = () => {
    // Ignores a press while an earlier one is waiting, and one that comes when the page is no
    // longer in focus, so that one use isn't reported or navigated twice.
    if (!campaign || isAwaited || !navigation.isFocused()) return;
    // Comes before the position check, which for pickup reads the stored address at the moment of
    // the press instead of a value from the last render.
    if (!campaign.deliveryInfo && fromPage === FromPage.Split) lookAroundAddress();
    // The place may have become known just now.
    if (!(isPickup ? readPickupAddress()?.location : location)) return askForPosition();

    // Reported only once a position is known, so a press that ends in the request for a position
    // doesn't count as a use.
    report(campaign);
    // Removal is possible only from the checkout. Elsewhere, pressing the button of a campaign
    // that is already selected selects it again and moves on.
    if (isCheckout && isSelected) removeSelectedOffer();
    else selectCampaign(campaign);
    // A failed restaurant query is started again, since the target may depend on its result.
    if (around.error) void around.refetch();
    // goOn returns false when there is no target yet, and that starts the wait.
    setIsAwaited(!goOn(campaign));
  };

  // Sends two events per use: one that depends on whether the page was opened from the checkout,
  // and a common one.
  const report = (used: Campaign) => {
    const name = used.campaignInfo?.headerName;
    if (isCheckout) {
      applyPromotionButtonClickEvent({ type: 'Campaign', name, id: used.id }, merchant, PAGE);
    } else promotionButtonClickEvent(merchant, PAGE, text, channelIds, { campaign: used });
    campaignApplyEvent(merchant, isLoggedIn, 'kampanyalar', name);
  };

  /** Whether it is known where to. */
  const goOn = (used: Campaign): boolean => {
    // An undefined target matches no case, so nothing happens and the result is false.
    const target = campaignTarget({ campaign: used, fromPage, isPickup, restaurants });
    switch (target?.to) {
      case 'checkout':
        // The list lies between this page and the checkout.
        navigation.pop(2);
        break;
      case 'link':
        openLink(target.url);
        break;
      case 'choice':
        askForRestaurant();
        Toast.show({ text: translate('campaigns.selectRestaurantDesc') });
        break;
      case 'restaurant':
        // Hands over the product ids of the first brand only.
        openRestaurant(target.storeId, used.brandProducts?.[0]?.productIds);
        break;
      case 'restaurants':
        openRestaurants(used);
    }
    return target !== undefined;
  };

  // Passes the brands on in two forms: plain ids, and ids paired with their products. Entries
  // without a brand id are left out of both; a brand without products keeps an empty list.
  const openRestaurants = ({ brandProducts = [] }: Campaign) =>
    navigation.navigate('Restaurants', {
      slug: SlugEnum.allRestaurants,
      title: translate('campaign.campaignRestaurants'),
      brandIds: brandProducts.flatMap(({ brandId }) => brandId ?? []),
      campaignProducts: brandProducts.flatMap(({ brandId, productIds = [] }) =>
        brandId ? { brandId, productIds } : [],
      ),
      fromPage: CampaignsAndCouponPageName.campaign,
    });

  // Counts finished waits instead of keeping a flag, so that each one changes the effect's
  // dependency: the first takes it from 0 to 1, the next from 1 to 2.
  const [endedWaits, setEndedWaits] = useState(0);
  // State is set during rendering here, which React allows under a condition that the update
  // itself makes false. An empty list of restaurants also ends the wait; an error does so only
  // when no new fetch is running.
  if (isAwaited && (restaurants || (around.error && !around.isFetching))) {
    setIsAwaited(false);
    setEndedWaits(endedWaits + 1);
  }
  // As an effect event it sees the latest campaign, restaurants and error without being a
  // dependency of the effect. The focus is checked again because the user may have left the page
  // during the wait.
  const leadOn = useEffectEvent(() => {
    if (!campaign || !navigation.isFocused()) return;
    if (around.error) showBackEndToast(around.error);
    else goOn(campaign);
  });
  // Navigation and toasts are side effects, so they wait for the effect instead of running in the
  // render that ends the wait. The check for 0 keeps the first mount from leading anywhere.
  useEffect(() => {
    if (endedWaits > 0) leadOn();
  }, [endedWaits]);

  return { text, press, isAwaited };
}
