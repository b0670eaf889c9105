import type { UserAddress } from '../data/userAddress';

export interface ChooserProps {
  /** Where adding or verifying an address leads back to. */
  fromScreen?: string;
  /** The address was missing for a product: once there is one, the product's page closes. */
  isProductScreen?: boolean;
  isCheckoutScreen?: boolean;
  /** Asks whether the place where the phone is may be used. */
  isApproveLocation?: boolean;
  /** Runs with the new address in place of the usual way back. */
  onPressNavigate?: (addressId: UserAddress['id']) => void;
}
