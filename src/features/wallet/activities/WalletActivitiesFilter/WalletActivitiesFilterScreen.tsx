import { useTranslate } from '#/i18n/translate';
import { useForm } from '#/ui/Form/useForm';
import { useHeader } from '#/ui/Header/useHeader';
import { useScreen } from '#/ui/Screen/useScreen';

import { useWalletActivitiesFilter, walletActivitiesFilter } from '../../data/walletActivities';
import { activitiesFilterRules, filterFormOf, filterOf } from '../../rules/activitiesFilter';
import { WalletActivitiesFilterView } from './WalletActivitiesFilterView';

export function WalletActivitiesFilterScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletActivitiesFilter'>();
  const filter = useWalletActivitiesFilter();
  const isSet = Object.keys(filter).length > 0;

  const form = useForm({
    initial: filterFormOf(filter),
    rules: activitiesFilterRules,
    onSubmit: (values) => {
      walletActivitiesFilter.write(filterOf(values));
      navigation.goBack();
    },
  });
  const clear = () => {
    walletActivitiesFilter.write({});
    navigation.goBack();
  };
  useHeader({
    title: t('wallet.activitiesFilter.title'),
    themeColor: 'brand-red',
    backIconSource: 'close_chips',
    actions: [
      {
        source: 'trash',
        color: isSet ? 'brand-red' : 'BW-disable',
        onPress: isSet ? clear : undefined,
      },
    ],
  });

  return <WalletActivitiesFilterView filterForm={form} />;
}
