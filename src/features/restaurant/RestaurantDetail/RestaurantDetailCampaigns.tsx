import { StyleSheet } from 'react-native';

import type { Campaign } from '#/features/campaigns/data/campaign';
import { useTranslate } from '#/i18n/translate';
import { CampaignBanner } from '#/ui/CampaignBanner/CampaignBanner';
import { Carousel } from '#/ui/Carousel/Carousel';
import { Icon } from '#/ui/Icon/Icon';
import { Label } from '#/ui/Text/Text';
import { frame } from '#/ui/theme/frame';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

export interface RestaurantDetailCampaignsProps {
  /** All with a small picture. */
  data: Campaign[];
  hasNextPage: boolean;
  onNavigateCampaign: (campaign: Campaign) => void;
  onNavigateAllCampaigns: () => void;
}

/** The restaurant's own campaigns: the first ones, and the way to the others. */
export function RestaurantDetailCampaigns({
  data,
  hasNextPage,
  onNavigateCampaign,
  onNavigateAllCampaigns,
}: RestaurantDetailCampaignsProps) {
  const translate = useTranslate();
  return (
    <Carousel
      data={data}
      visibleHeader
      title={translate('restaurantDetail.specialCampaigns')}
      keyExtractor={({ id }, index) => `${id ?? index}`}
      renderItem={({ item }) => (
        <CampaignBanner
          size="small"
          name={item.campaignInfo?.headerName}
          image={item.campaignInfo?.smallSizeImageUri}
          containerStyle={styles.banner}
          onPress={() => onNavigateCampaign(item)}
        />
      )}
      ListFooterComponent={hasNextPage ? <SeeAll onPress={onNavigateAllCampaigns} /> : null}
    />
  );
}

function SeeAll({ onPress }: { onPress: () => void }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <Touchable onPress={onPress} style={[styles.banner, styles.all]}>
      <Icon source="round_alt_arrow_right" color={themeColor} />
      <Label color={themeColor}>{translate('restaurant.seeAll')}</Label>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { borderRadius: 12 },
  all: {
    ...frame,
    width: 160,
    height: 130,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
