import { date, number, object, ref } from 'yup';

import { translate } from '#/i18n/translate';

import type { WalletActivitiesFilter } from '../data/walletActivities';

/** The filter as its fields hold it: the days as moments, the amounts as they are typed. */
export interface FilterForm {
  startDate: string;
  endDate: string;
  minAmount: string;
  maxAmount: string;
}

export const filterFormOf = (filter: WalletActivitiesFilter): FilterForm => ({
  startDate: filter.startDate ?? '',
  endDate: filter.endDate ?? '',
  minAmount: String(filter.minAmount || ''),
  maxAmount: String(filter.maxAmount || ''),
});

export const filterOf = ({
  minAmount,
  maxAmount,
  ...days
}: FilterForm): WalletActivitiesFilter => ({
  ...days,
  minAmount: Number(minAmount),
  maxAmount: Number(maxAmount),
});

const integerOnly = translate('wallet.request.enterAmount.integerOnly');
const amount = number().typeError(integerOnly).integer(integerOnly).min(0, integerOnly);

export const activitiesFilterRules = object({
  startDate: date(),
  endDate: date().when('startDate', {
    is: (start?: Date) => start !== undefined,
    then: (end) => end.min(ref('startDate'), translate('wallet.activitiesFilter.endDateError')),
  }),
  minAmount: amount.when('maxAmount', ([most], least) =>
    Number(most) > 0 ? least.max(most, translate('wallet.activitiesFilter.minAmountError')) : least,
  ),
  maxAmount: amount,
});
