import type { Clock } from '../core/clock';
import type { Outbox } from '../core/outbox';

/** What happens when somebody pays with a card. */
type Behaviour = 'pays' | 'asks for a code' | 'asks the bank' | 'refused';

/** A card as the network's SDK lists it. */
export interface NetworkCard {
  cardAlias: string;
  uniqueCardNumber: string;
  maskedCardNumber: string;
  cardBin: string;
  productName: string;
  isDefaultCard: boolean;
  isMasterpassMember: boolean;
}

interface Account {
  isLinked: boolean;
  cards: NetworkCard[];
}

const BEHAVIOURS: Record<string, Behaviour> = {
  Maaş: 'pays',
  Kodlu: 'asks for a code',
  Güvenli: 'asks the bank',
  Boş: 'refused',
};

const CODE = '123456';
const MINUTE = 60_000;
const CODE_LIFETIME = 5 * MINUTE;
const MOST_CODES = 3;

/** What a code confirms. */
interface PendingCode {
  msisdn: string;
  sentAt: number;
  times: number;
  confirm: () => void;
}

/** How the network says no: a code for the app, and words for its user. */
export class NetworkRefusal extends Error {
  constructor(
    readonly code: string,
    message = 'İşlem gerçekleştirilemedi.',
  ) {
    super(message);
  }
}

/** The card network's own wallets, which it keeps by telephone number. The app reaches them through its SDK. */
export class CardNetwork {
  private readonly accounts = new Map<string, Account>();
  /** By the user whom the operator has named: a code comes back without the telephone number. */
  private readonly codes = new Map<string, PendingCode>();

  constructor(
    private readonly clock: Clock,
    private readonly outbox: Outbox,
  ) {}

  open(msisdn: string, isLinked: boolean): void {
    const cards = Object.keys(BEHAVIOURS).map((name, index) => cardNamed(name, index));
    this.accounts.set(msisdn, { isLinked, cards });
  }

  cards(msisdn: string): NetworkCard[] {
    return this.linkedAccount(msisdn).cards;
  }

  deleteCard(msisdn: string, alias: string): void {
    const account = this.linkedAccount(msisdn);
    account.cards = account.cards.filter(({ cardAlias }) => cardAlias !== alias);
  }

  link(userId: string, msisdn: string): void {
    const account = this.account(msisdn);
    if (this.isCodeGood(userId)) {
      throw new NetworkRefusal('ERROR_CALLED_OTP_SERVICE_ONE_MORE_TIME_BEFORE_TIMEOUT_EXPIRED');
    }
    this.sendCode(userId, msisdn, () => {
      account.isLinked = true;
    });
  }

  /** A code goes to the same telephone again, for what the last one was for. */
  resend(userId: string): void {
    const pending = this.codes.get(userId);
    if (!pending || pending.times >= MOST_CODES) {
      throw new NetworkRefusal('ERR_YOU_CAN_NOT_CALL_OTP_SERVICE_ONE_MORE_TIME');
    }
    this.sendCode(userId, pending.msisdn, pending.confirm, pending.times + 1);
  }

  verify(userId: string, code: string): void {
    const pending = this.codes.get(userId);
    if (!pending || !this.isCodeGood(userId)) {
      throw new NetworkRefusal('OTP_EXPIRED', 'Doğrulama kodunun süresi doldu.');
    }
    if (code !== CODE) throw new NetworkRefusal('OTP_INVALID', 'Doğrulama kodu hatalı.');
    this.codes.delete(userId);
    pending.confirm();
  }

  /** Takes the money, or gives the response code of what has to come first. */
  pay(
    userId: string,
    msisdn: string,
    alias: string,
    takeMoney: () => void,
  ): '0000' | '5001' | '5010' {
    const card = this.linkedAccount(msisdn).cards.find(({ cardAlias }) => cardAlias === alias);
    const behaviour = card && BEHAVIOURS[card.cardAlias];
    if (!behaviour || behaviour === 'refused') {
      throw new NetworkRefusal('DECLINED', 'Kartın bakiyesi yetersiz.');
    }
    if (behaviour === 'asks the bank') return '5010';
    if (behaviour === 'asks for a code') {
      this.sendCode(userId, msisdn, takeMoney);
      return '5001';
    }
    takeMoney();
    return '0000';
  }

  private isCodeGood(userId: string): boolean {
    const { sentAt = -CODE_LIFETIME } = this.codes.get(userId) ?? {};
    return this.clock.now() - sentAt < CODE_LIFETIME;
  }

  private sendCode(userId: string, msisdn: string, confirm: () => void, times = 1) {
    this.codes.set(userId, { msisdn, sentAt: this.clock.now(), times, confirm });
    this.outbox.send(`+${msisdn}`, `Kart doğrulama kodun: ${CODE}`);
  }

  private account(msisdn: string): Account {
    const account = this.accounts.get(msisdn);
    if (!account) throw new NetworkRefusal('ACCOUNT_NOT_FOUND');
    return account;
  }

  private linkedAccount(msisdn: string): Account {
    const account = this.account(msisdn);
    if (!account.isLinked) throw new NetworkRefusal('ACCOUNT_NOT_LINKED_TO_MERCHANT');
    return account;
  }
}

function cardNamed(name: string, index: number): NetworkCard {
  const cardBin = index % 2 === 0 ? '545616' : '454360';
  return {
    cardAlias: name,
    uniqueCardNumber: `network-card-${index + 1}`,
    maskedCardNumber: `${cardBin}******100${index}`,
    cardBin,
    productName: `${name} Kart`,
    isDefaultCard: index === 0,
    isMasterpassMember: true,
  };
}
