import { useTranslate } from '#/i18n/translate';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';

interface WalletEmptyTransactionProps {
  /** Without a filter there is nothing that people could do about it. */
  isFiltered: boolean;
  onPressFilter: () => void;
}

export function WalletEmptyTransaction({ isFiltered, onPressFilter }: WalletEmptyTransactionProps) {
  const t = useTranslate();
  return (
    <EmptyPage
      icon={{ source: 'search2' }}
      title={t('wallet.transaction.empty.title')}
      description={isFiltered ? t('wallet.transaction.empty.description') : undefined}
      button={
        isFiltered
          ? {
              variant: 'outlined',
              size: 'large',
              color: 'primary',
              text: t('wallet.transaction.empty.button'),
              onPress: onPressFilter,
            }
          : undefined
      }
    />
  );
}
