import { useTranslate } from '#/i18n/translate';
import { HtmlDocument } from '#/platform/HtmlPage';
import { sharePdf } from '#/platform/shareSheet';
import { istanbulTime } from '#/services/format/date';
import { useHeader } from '#/ui/Header/useHeader';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { receiptSharedEvent, receiptViewEvent } from '../activityEvents';
import type { WalletTransaction } from '../../data/walletRecords';
import { activityTypeOf } from '../../rules/activityType';
import { walletReceiptHTML } from './walletReceiptHTML';

export function WalletReceiptScreen() {
  const t = useTranslate();
  const { params } = useScreen<'WalletReceipt'>();
  const { walletNumber = '' } = params;
  const activity: Partial<WalletTransaction> = params.data ?? {};
  const type = activityTypeOf(activity);
  const html = walletReceiptHTML(activity, walletNumber);

  useOnOpen(() => receiptViewEvent(type));

  const [share] = useOneAtATime(async () => {
    const { day: date } = istanbulTime(activity.transactionDate);
    const name = t('wallet.receipt.share.file', { date });
    // A sheet that was closed and one that failed look alike: the receipt is still there to be shared.
    const sharing = await sharePdf(html, name, t('wallet.receipt.share')).catch(() => undefined);
    if (sharing?.isShared) receiptSharedEvent(type);
  });
  useHeader({
    title: t('wallet.receipt'),
    themeColor: 'brand-red',
    actions: [{ source: 'share', onPress: share }],
  });

  return <HtmlDocument html={html} />;
}
