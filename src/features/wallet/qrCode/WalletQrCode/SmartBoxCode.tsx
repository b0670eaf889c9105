import { useTranslate } from '#/i18n/translate';

import { groupInfoListSmartBox } from './infoLists';
import { CodeAndUse, QrImage } from './QrCodeParts';

/** The code that opens the smart box with an order in it. */
export function SmartBoxCode({ orderId }: { orderId?: string }) {
  const t = useTranslate();
  return (
    <CodeAndUse
      description={t('wallet.qrcode.generate.info.smartBox.description')}
      steps={groupInfoListSmartBox}
    >
      {!!orderId && <QrImage value={orderId} />}
    </CodeAndUse>
  );
}
