/*
 * Builds the fields that events share: page, channel and login state. All three are worked out
 * first, then a page or login state that was not passed is removed again, while the channel is
 * always there.
 */
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { MerchantNameForEvents } from '#/services/enums/eventEnums';

/** Heads nearly every event. */
type ChannelParameters = {
  page?: string;
  usage_type: (typeof MerchantNameForEvents)[keyof typeof MerchantNameForEvents];
  login_status?: 'Login' | 'Logout';
};

/** A page or a login flag that is not passed leaves its field out. */
export function prepareChannelInfoParamsForEvents(
  merchant?: Merchant,
  isLoggedIn?: boolean,
  page?: string,
): ChannelParameters {
  const parameters: ChannelParameters = {
    page: page === 'RestaurantProduct' ? 'Product Detail' : page,
    usage_type: usageType(merchant),
    login_status: isLoggedIn ? 'Login' : 'Logout',
  };
  if (page === undefined) delete parameters.page;
  // Without this an unknown login would be told as 'Logout', since undefined is falsy above.
  if (isLoggedIn === undefined) delete parameters.login_status;
  return parameters;
}

function usageType(merchant?: Merchant) {
  if (merchant === MerchantEnum.Pickup) return MerchantNameForEvents.Pickup;
  if (merchant === MerchantEnum.Split) return MerchantNameForEvents.Split;
  // Everything else, 'QR' and a missing merchant included, counts as delivery.
  return MerchantNameForEvents.Delivery;
}
