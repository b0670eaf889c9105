import { profileCalls } from './accounts/profileCalls';
import { sessionCalls } from './accounts/sessionCalls';
import { signInCalls } from './accounts/signInCalls';
import { addressCalls } from './addresses/addressCalls';
import { campaignCalls } from './campaigns/campaignCalls';
import { couponCalls } from './campaigns/couponCalls';
import { cartCalls } from './carts/cartCalls';
import { rewardCalls } from './campaigns/rewardCalls';
import { checkoutCalls } from './checkout/checkoutCalls';
import type { Call } from './core/call';
import { helpCalls } from './help/helpCalls';
import { networkCalls } from './network/networkCalls';
import { orderCalls } from './orders/orderCalls';
import { bankCalls } from './payments/bankCalls';
import { placeCalls } from './places/placeCalls';
import { storeCalls } from './stores/storeCalls';
import { tenantCalls } from './tenant/calls';
import { walletCalls } from './wallet/walletCalls';

/** Every call that this back end answers. Where two patterns fit a path, the first one wins. */
export const calls: Call[] = [
  ...sessionCalls,
  ...signInCalls,
  ...profileCalls,
  ...tenantCalls,
  ...placeCalls,
  ...addressCalls,
  ...storeCalls,
  ...cartCalls,
  ...checkoutCalls,
  ...bankCalls,
  ...networkCalls,
  ...walletCalls,
  ...campaignCalls,
  ...couponCalls,
  ...rewardCalls,
  ...orderCalls,
  ...helpCalls,
];
