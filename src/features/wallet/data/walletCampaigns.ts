import { translate } from '#/i18n/translate';
import { env } from '#/services/env';
import { navigationRef } from '#/services/navigation/navigationRef';

/** An offer of the wallet. It is built into the app, and only tells what the back end does by itself. */
export interface WalletCampaignItem {
  id: string;
  title: string;
  campaignTitle: string;
  text1?: string;
  text2?: string;
  text3?: string;
  text4?: string;
  text5?: string;
  image: string;
  /** What joining means. */
  onPressNavigate?: () => void;
}

const openTopUp = () => navigationRef.navigate('WalletTopUp', {});
const titled = (title: string) => ({ title, campaignTitle: title });

export const CAMPAIGNS_DATA: WalletCampaignItem[] = [
  {
    id: '1',
    ...titled(translate('wallet.campaign.topup.firstime.title')),
    text1: translate('wallet.campaign.detail.firstime.text1'),
    text2: translate('wallet.campaign.detail.firstime.text2'),
    text3: translate('wallet.campaign.detail.firstime.text3'),
    text4: translate('wallet.campaign.detail.firstime.text4'),
    text5: translate('wallet.campaign.detail.firstime.text5'),
    image: `${env.CONTENT_URL}prod/logo/ilk-cuzdan-yukleme-vp.png`,
    onPressNavigate: openTopUp,
  },
  {
    id: '2',
    ...titled(translate('wallet.campaign.topup.title')),
    text1: translate('wallet.campaign.detail.wallet.text1'),
    image: `${env.CONTENT_URL}prod/logo/cuzdan-yuzde5-yukle.png`,
    onPressNavigate: openTopUp,
  },
];
