import { type Accounts, createAccounts } from './accounts/accounts';
import { Addresses } from './addresses/addresses';
import { addTestAddresses } from './addresses/testAddresses';
import { Campaigns } from './campaigns/campaigns';
import { Coupons } from './campaigns/coupons';
import { addTestOffers } from './campaigns/seed';
import { StampCards } from './campaigns/stampCards';
import { Carts } from './carts/carts';
import { type Checkout, createCheckout } from './checkout/checkout';
import { Clock } from './core/clock';
import { Chats } from './help/chats';
import { CardNetwork } from './network/cardNetwork';
import { Orders } from './orders/orders';
import { addTestOrders } from './orders/seed';
import { BankChecks } from './payments/bankChecks';
import { addTestFavourites } from './stores/favourites';
import { Stores } from './stores/stores';
import { createTenant, type Tenant } from './tenant/tenant';
import { topUpAutomatically } from './wallet/automaticTopUp';
import { Ledger } from './wallet/ledger';
import { QrCodes } from './wallet/qrCodes';
import { addTestWallets } from './wallet/seed';
import { Wallets } from './wallet/wallets';

/** Everything that this back end remembers. Each area keeps its own part and its own rules. */
export interface World extends Accounts, Checkout {
  clock: Clock;
  tenant: Tenant;
  /** Where people want their orders. */
  addresses: Addresses;
  /** The restaurants and what they sell. */
  stores: Stores;
  /** What card owners confirm on their bank's page. */
  bankChecks: BankChecks;
  /** The card network's own wallets. */
  cardNetwork: CardNetwork;
  /** All money that moves: wallets, loyalty money, orders paid from them. */
  ledger: Ledger;
  wallets: Wallets;
  /** What users show at the till. */
  qrCodes: QrCodes;
  campaigns: Campaigns;
  coupons: Coupons;
  stampCards: StampCards;
  carts: Carts;
  orders: Orders;
  /** Live support. */
  chats: Chats;
}

export interface WorldOptions {
  /** The time at which the world begins; it runs on from there. Without it, the machine's time. */
  now?: Date;
}

export function createWorld({ now }: WorldOptions = {}): World {
  const clock = new Clock(() => Date.now());
  if (now) clock.set(now.getTime());

  const addresses = new Addresses();
  addTestAddresses(addresses);

  const stores = new Stores(clock);
  addTestFavourites(stores.favourites);

  const ledger = new Ledger(clock);
  const wallets = new Wallets();
  addTestWallets(wallets, ledger, clock);
  topUpAutomatically({ clock, ledger, wallets });

  const campaigns = new Campaigns(clock);
  const coupons = new Coupons(clock);
  addTestOffers(campaigns, coupons, clock);

  const accounts = createAccounts(clock);
  const { users } = accounts;
  const stampCards = new StampCards();
  const orders = new Orders({ clock, ledger, wallets, stampCards, users, coupons });
  addTestOrders({ orders, stores, addresses, clock, stampCards });

  const cardNetwork = new CardNetwork(clock, accounts.outbox);
  cardNetwork.open('905551112233', false);
  cardNetwork.open('905554445566', true);

  return {
    clock,
    ...accounts,
    cardNetwork,
    ...createCheckout(),
    tenant: createTenant(),
    addresses,
    stores,
    bankChecks: new BankChecks(),
    ledger,
    wallets,
    qrCodes: new QrCodes(clock),
    campaigns,
    coupons,
    stampCards,
    carts: new Carts(),
    orders,
    chats: new Chats(),
  };
}
