import { useTranslate } from '#/i18n/translate';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';

/** Without a filter there is nothing that people could do about it. */
export function WalletEmptyTransaction({ onPressFilter }: { onPressFilter?: () => void }) {
  const t = useTranslate();
  return (
    <EmptyPage
      icon={{ source: 'search2' }}
      title={t('wallet.transaction.empty.title')}
      description={onPressFilter && t('wallet.transaction.empty.description')}
      button={
        onPressFilter && {
          variant: 'outlined',
          size: 'large',
          color: 'primary',
          text: t('wallet.transaction.empty.button'),
          onPress: onPressFilter,
        }
      }
    />
  );
}
