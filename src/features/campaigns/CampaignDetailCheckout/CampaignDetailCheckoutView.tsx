/*
 * Lays out the detail page of one campaign: a scrolling column of cards, and below it a section
 * with the buttons, which stays in place while the cards scroll. Data and handlers arrive through
 * props and are handed down to the cards; only the merchant and the props of the empty page are
 * read here, by hooks. The nearby restaurants, the products and the stamp card are gated here,
 * while the person card and the button section also decide for themselves whether to render.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Store } from '#/features/discovery/data/store';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { colors } from '#/ui/theme/colors';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { YummyGift } from '../data/gamification';
import type { Campaign, CampaignProduct } from '../data/campaign';
import { useNoOffers } from '../useNoOffers';
import { CampaignBannerCard } from './CampaignBannerCard';
import { CampaignProducts } from './CampaignProducts';
import { GiftCard } from './GiftCard';
import { NearbyBlock } from './NearbyBlock';
import { PersonCard } from './PersonCard';
import { QrCodeSection } from './QrCodeSection';
import { QuestionsCard } from './QuestionsCard';
import type { CampaignQr } from './useCampaignQr';

interface CampaignDetailCheckoutViewProps {
  /**
   * Drives the states without a campaign, and holds back the button section during a refetch.
   */
  query: { isFetching: boolean; isError: boolean; refetch: () => unknown };
  campaign?: Campaign;
  /** Absent until they have been asked for. */
  restaurants?: Store[];
  around: { isFetching: boolean };
  products: CampaignProduct[];
  /** The main button leads on only once one of them has been chosen. */
  isRestaurantMissing: boolean;
  mainButton: { text: string; press: () => void };
  qr: CampaignQr;
  stampCard?: YummyGift;
  handlePressCollectGift: (campaignId: string) => void;
  onPressRestaurant: (store: Store, index: number) => void;
  onPressFavorite: (store: Store) => void;
  onPressSeeMap: () => void;
  onPressProduct: (product: CampaignProduct) => void;
  onPlusProduct: (product: CampaignProduct) => void;
}

export function CampaignDetailCheckoutView({
  query,
  campaign,
  restaurants,
  around,
  products,
  isRestaurantMissing,
  mainButton,
  qr,
  stampCard,
  handlePressCollectGift,
  onPressRestaurant,
  onPressFavorite,
  onPressSeeMap,
  onPressProduct,
  onPlusProduct,
}: CampaignDetailCheckoutViewProps) {
  // Both hooks stand above the early returns, because React needs the same hooks in the same order
  // on each render.
  const merchant = useGetMerchant();
  const empty = useNoOffers('campaign');
  // Without a campaign there are three outcomes, tested in this order: nothing while the query
  // runs, a page with a retry after an error, and the empty page when the query ended without a
  // result. Testing for the error first could show the failure again while a retry is under way. A
  // campaign that is already there stays on screen during a refetch.
  if (!campaign) {
    if (query.isFetching) return null;
    return query.isError ? <FailedPage onRetry={query.refetch} /> : <EmptyPage {...empty} />;
  }
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <CampaignBannerCard campaign={campaign} />
        <PersonCard campaign={campaign} />
        {merchant === MerchantEnum.Pickup && !around.isFetching && (
          <NearbyBlock
            restaurants={restaurants}
            isRestaurantMissing={isRestaurantMissing}
            onPressRestaurant={onPressRestaurant}
            onPressFavorite={onPressFavorite}
            onPressSeeMap={onPressSeeMap}
          />
        )}
        {products.length > 0 && (
          <CampaignProducts products={products} onPress={onPressProduct} onPlus={onPlusProduct} />
        )}
        {stampCard && <GiftCard stampCard={stampCard} onPressCollect={handlePressCollectGift} />}
        <QuestionsCard terms={campaign.campaignTerms} />
      </ScrollView>
      {!query.isFetching && <QrCodeSection campaign={campaign} mainButton={mainButton} qr={qr} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  content: { gap: 8 },
});
