import type { CartItem } from '#/features/basket/data/cart';
import { translate } from '#/i18n/translate';
import { clientState } from '#/services/query/clientState';
import { showToast } from '#/ui/Toast/showToast';

import type { AddOrderRequest } from '../data/addOrder';
import type { SavedCard } from '../data/card';

/** A view of the network's SDK, as the phone's system knows it. The SDK reads and fills it itself. */
type NativeView = number | null;

/**
 * How the first step of a payment has ended: the order went out, another screen goes on with it, or neither, and
 * the user may press again.
 */
export type MasterpassOutcome = 'order' | 'screen' | 'nothing';

/** The card network's wallet. Its functions stay the same from one drawing to the next. */
interface Masterpass {
  /**
   * The network doesn't let the user in: its cards are not to be had. An answer without a token counts, too.
   */
  isError: boolean;
  masterpassToken?: string;
  /** Fails with an empty list. */
  getCards: () => Promise<SavedCard[]>;
  deleteCard: (cardAlias: string) => Promise<void>;
  /** Asks the user whether to link the wallet, and opens the screen for the code. */
  linkMasterpass: () => void;
  /** Hands the typed code over. */
  verifyMasterpass: (codeField: NativeView) => Promise<{ token: string }>;
  resendMasterpassOtp: (isSilent?: boolean) => Promise<void>;
  /** Writes what the network answers into the request, which `onPaid` then sends. */
  payWithSavedMPCard: (
    card: SavedCard,
    amount: number,
    request: AddOrderRequest,
    items: CartItem[],
    onPaid: () => unknown,
    paymentToken?: string,
    orderNo?: string,
    referenceId?: string,
    on3DCancelled?: () => void,
  ) => Promise<MasterpassOutcome>;
  start3DValidation: (
    page: NativeView,
    request: AddOrderRequest,
    paymentToken: string | undefined,
    onDone: () => void,
    paymentId?: string,
    returnUrl?: string,
    onFailed?: () => void,
  ) => void;
  /** A payment token pays once: the next attempt asks for another. */
  invalidatePaymentToken: () => void;
}

const sayThatItIsClosed = () =>
  showToast({ text: translate('masterpass.tokenError'), icon: 'sad_face' });

/** Every call answers as the network does where it has given the user no token. */
const closed: Masterpass = {
  isError: true,
  getCards: () => Promise.reject([]),
  deleteCard: async () => {
    sayThatItIsClosed();
    throw undefined;
  },
  linkMasterpass: sayThatItIsClosed,
  verifyMasterpass: async () => {
    sayThatItIsClosed();
    throw undefined;
  },
  resendMasterpassOtp: async () => undefined,
  payWithSavedMPCard: async () => {
    sayThatItIsClosed();
    return 'nothing';
  },
  start3DValidation: sayThatItIsClosed,
  invalidatePaymentToken: () => undefined,
};

/** The user has nothing to link, or has linked it: nobody is asked any more. */
const isMasterpassLinked = clientState<boolean>(['is-masterpass-linked'], false);
export const useIsMasterpassLinked = isMasterpassLinked.useValue;

export const useMasterpass = (): Masterpass => closed;
