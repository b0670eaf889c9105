import { translate } from '#/i18n/translate';

/** How a history of loyalty money is narrowed by kind. */
export enum WalletTransactionTypeEnum {
  BURN = 5004,
  EARN = 5006,
}

interface LoyaltyFilter<Value> {
  title: string;
  value: Value;
}

export const transactionFilterData: LoyaltyFilter<WalletTransactionTypeEnum | undefined>[] = [
  { title: translate('wallet.veskoMoneyActivities.all'), value: undefined },
  { title: translate('wallet.veskoMoneyActivities.earn'), value: WalletTransactionTypeEnum.EARN },
  { title: translate('wallet.veskoMoneyActivities.burn'), value: WalletTransactionTypeEnum.BURN },
];

/** The periods, each with its beginning. They stay as they are while the app runs, and so do their requests. */
export const dateFilterData: LoyaltyFilter<string>[] = periodsUntil(new Date());

export function periodsUntil(now: Date): LoyaltyFilter<string>[] {
  /** A day that the month lacks becomes one of the next month's first. */
  const monthsAgo = (count: number) => {
    const start = new Date(now);
    start.setMonth(start.getMonth() - count);
    return start.toISOString();
  };
  const months = (count: number) => ({
    title: translate('wallet.veskoMoneyActivities.month', { date: count }),
    value: monthsAgo(count),
  });
  return [
    { title: translate('common.all'), value: monthsAgo(120) },
    months(1),
    months(3),
    months(6),
    { title: translate('wallet.veskoMoneyActivities.year', { date: 1 }), value: monthsAgo(12) },
  ];
}
