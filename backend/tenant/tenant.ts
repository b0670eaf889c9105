import type { Announcement, AppSettings } from '../../src/services/appSettings/appSettings';
import type { SalesChannel } from '../../src/services/channel/salesChannel';

/** What the operator has set up for everybody: its channels, its switches and its documents. */
export interface Tenant {
  salesChannels: SalesChannel[];
  appSettings: AppSettings;
  /** The gate that closes the app while the service is down. */
  serverStatus: { moveOnNextStep: boolean; popupInformation?: { header: string; content: string } };
}

/** The channels' ids, which every request about stores, menus and carts names. */
export const CHANNEL_IDS = { Delivery: '10', Pickup: '20', QR: '30' } as const;

export function createTenant(): Tenant {
  return {
    salesChannels: [
      {
        salesChannelId: CHANNEL_IDS.Delivery,
        salesChannelCode: 'Delivery',
        salesChannelName: 'Dorvel',
        isActive: true,
        isDisplay: true,
        description: 'Sıcacık kapına gelsin',
        image: 'picture:channels/delivery.png',
      },
      {
        salesChannelId: CHANNEL_IDS.Pickup,
        salesChannelCode: 'Pickup',
        salesChannelName: 'Pikaro',
        isActive: true,
        isDisplay: true,
        description: 'Sıra beklemeden gel al',
        image: 'picture:channels/pickup.png',
      },
      {
        salesChannelId: CHANNEL_IDS.QR,
        salesChannelCode: 'QR',
        salesChannelName: 'Restoranda',
        isActive: true,
        isDisplay: true,
        description: 'Restoranda QR ile kazan',
        image: 'picture:channels/qr.png',
      },
    ],
    appSettings: {
      generalSettings: {
        isFullStoryActive: false,
        appLoginPageImageUri: 'picture:login/header.png',
        isThirdPartyEntryAccessActive: true,
        externalLoginInfo: { apple: true, google: true, facebook: true },
        canUserDeleteAccount: true,
        isRewardCenterOpen: false,
        friendInvitationText: 'Arkadaşını davet et, ilk siparişinde **ikiniz de 50 VP** kazanın!',
        minimumBasketAmount: 50,
        suggestRecommendationInCart: true,
        splitFirstText: 'Bugün canın ne çekiyor?',
        splitSecondText: 'Nasıl sipariş vermek istersin?',
        announcements: [
          announcement('gift', 'İlk siparişine özel 40 TL: kupon kodun HOSGELDIN'),
          announcement(
            'new',
            'Gölbaşı’na geldik! Karşıyaka Mahallesi’nde on iki restoran her gün 10.00 ile gece yarısı arasında kapına kadar getiriyor.',
          ),
          { ...announcement('discount', 'Bitmiş bir duyuru'), isActive: false },
        ],
        eatToEarnBonusType: 'Constant',
      },
      delivery: {
        app: { isCourierTrackingActive: true },
        generalInformation: {
          maxPaymentAtDoorAmount: 1500,
          announcements: [
            announcement('discount', '250 TL ve üzeri eve siparişlerde 30 TL indirim'),
          ],
          isEatEarnAvailable: true,
          eatToEarnText: 'Ye kazan ile her siparişinde Vesko Para senin!',
        },
      },
      pickup: {
        pickupCampaignText: '%10 indirim',
        announcements: [announcement('gift', 'Gel al siparişlerinde sepetin %10 daha ucuz')],
        isEatEarnAvailable: true,
        eatToEarnText: 'Gel al siparişlerinde Vesko Para kazan!',
        eatToEarnBonusType: 'Percentage',
      },
      wallet: {
        walletSpendToEarnTexts: [{ spendToEarnText: 'Harcadıkça Vesko Para kazan!' }],
        walletIncentives: 'Kartını ekle, ilk yüklemende Vesko Para kazan.',
      },
      contract: { contracts: contracts() },
    },
    serverStatus: { moveOnNextStep: true },
  };
}

const announcement = (picture: string, description: string): Announcement => ({
  isActive: true,
  url: `picture:announcements/${picture}.png`,
  description,
});

function contracts() {
  const titles = {
    'mv-wallet-program-text': 'Cüzdan Program Metni',
    'term-of-use': 'Kullanım Koşulları',
    'important-information': 'Önemli Bilgilendirme',
    'conditions-of-participation': 'Katılım Koşulları',
    'mv-membership-text': 'Üyelik Sözleşmesi',
    'mv-kvkk-text': 'Kişisel Verilerin Korunması',
    'mv-clarification-text': 'Aydınlatma Metni',
  };
  return Object.entries(titles).map(([title, heading]) => ({
    title,
    description: `<h2>${heading}</h2><p>Bu metin yerel geliştirme ortamı içindir ve hukuki bir geçerliliği yoktur.</p>`,
  }));
}
