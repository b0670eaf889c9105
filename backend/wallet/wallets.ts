import { randomUUID } from 'node:crypto';

import type { SavedCard } from '../../src/features/checkout/data/card';
import type { AutomaticTopUpInstruction } from '../../src/features/wallet/data/automaticInstruction';
import type { VirtualCardInfo } from '../../src/features/wallet/data/virtualCard';
import type {
  OpenedNotification,
  WalletNotificationEntry,
} from '../../src/features/wallet/data/walletNotifications';
import type {
  WalletKycDetail,
  WalletPaymentSettings,
} from '../../src/features/wallet/data/walletRecords';
import type { UserSession } from '../accounts/sessions';
import { type Account, type Money, userAccount } from './ledger';
import { refuseWallet } from './requests';

/** A user's wallet account. The money itself stands in the ledger. */
export interface Wallet {
  userId: string;
  numbers: Record<Money, string>;
  /** The verification level: 10 phone, 20 identity form, 30 money from the user's own bank account. */
  level: number;
  identity: WalletKycDetail;
  cards: SavedCard[];
  virtualCard?: Required<VirtualCardInfo> & { cardNo: string };
  instruction?: AutomaticTopUpInstruction;
  inbox: (WalletNotificationEntry & OpenedNotification)[];
  /** What waits for the user's word on the bank's page, by its invoice. */
  pendingCards: Map<string, SavedCard>;
  pendingTopUps: Map<string, number>;
}

type CardOwner = Pick<SavedCard, 'cardAlias' | 'customerName' | 'customerEmail' | 'customerPhone'>;

export class Wallets {
  /** What the operator has switched on for everybody. */
  readonly settings: Required<WalletPaymentSettings> = {
    trQrIsEnable: true,
    automaticInstructionEnable: true,
    virtualCardEnable: true,
    threeDsPaymentLimit: 1000,
  };

  private readonly byUser = new Map<string, Wallet>();
  private readonly closed = new Set<string>();
  private nextNumber = 7_000_001;
  private nextCardId = 1;

  /** Opens both wallets. Whoever has them keeps them as they are. */
  open(userId: string, level = 10): Wallet {
    const opened = this.byUser.get(userId);
    if (opened) return opened;

    const wallet: Wallet = {
      userId,
      numbers: { Wallet: String(this.nextNumber++), VeskoMoney: String(this.nextNumber++) },
      level,
      identity: {},
      cards: [],
      inbox: [],
      pendingCards: new Map(),
      pendingTopUps: new Map(),
    };
    this.byUser.set(userId, wallet);
    return wallet;
  }

  find(userId: string): Wallet | undefined {
    return this.byUser.get(userId);
  }

  /** The caller's own wallet; without one the call ends here. */
  of({ userId }: UserSession): Wallet {
    return this.find(userId) ?? refuseWallet('WalletNotFound', 'Aktif bir cüzdanın bulunmuyor.');
  }

  /** Whose e-money wallet has this number. */
  findByNumber(number: string): Wallet | undefined {
    return [...this.byUser.values()].find(({ numbers }) => numbers.Wallet === number);
  }

  findByAccount(account: Account): Wallet | undefined {
    return [...this.byUser.values()].find(({ userId }) => userAccount(userId) === account);
  }

  /** For good: the operator lets nobody open a second account by themselves. */
  close(userId: string): void {
    this.byUser.delete(userId);
    this.closed.add(userId);
  }

  wasClosed(userId: string): boolean {
    return this.closed.has(userId);
  }

  /** A card as the user's list will show it. Of its number only the ends are kept. */
  createCard(number: string, owner: CardOwner): SavedCard {
    return {
      id: this.nextCardId++,
      cardToken: randomUUID(),
      cardNumber: number.slice(0, 6) + '*'.repeat(number.length - 10) + number.slice(-4),
      cardBin: number.slice(0, 6),
      cardIssuerBank: ISSUERS[number[0] ?? ''] ?? 'Anka Bank',
      ...owner,
    };
  }
}

/** Which bank has issued a card, by the first digit of its number. */
const ISSUERS: Record<string, string> = { 4: 'Çınar Bank', 5: 'Boğaz Bankası' };
