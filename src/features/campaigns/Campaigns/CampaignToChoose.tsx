import { StyleSheet, View } from 'react-native';

import {
  codeOfCampaign,
  isSelectedCode,
  removeSelectedOffer,
  selectCampaign,
  useSelectCampaignCode,
} from '#/features/basket/data/selectedOffer';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { BANNER_RATIO } from '#/ui/CampaignBanner/CampaignBanner';
import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { Row } from '#/ui/Row/Row';
import { useScreen } from '#/ui/Screen/useScreen';
import { Caption, Label } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import { ChoosePill } from '../ChoosePill/ChoosePill';
import { useChoiceStyle } from '../ChoosePill/useChoiceStyle';
import type { Campaign } from '../data/campaign';
import { campaignApplyEvent, campaignRemoveEvent, removePromotionEvent } from '../events';

interface CampaignToChooseProps {
  campaign: Campaign;
  onPress: () => void;
}

/** A campaign that fits the basket. It can be used for the order right here. */
export function CampaignToChoose({ campaign, onPress }: CampaignToChooseProps) {
  const { navigation } = useScreen<'CampaignsAndCoupons'>();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const isSelected = isSelectedCode(useSelectCampaignCode(), codeOfCampaign(campaign));
  const frame = useChoiceStyle(isSelected);
  const { headerName, imageUri, campaignInfo } = campaign.campaignInfo ?? {};

  /** The checkout waits beneath the list. */
  const choose = () => {
    if (isSelected) {
      removeSelectedOffer();
      removePromotionEvent('Campaign', merchant, 'Checkout Campaigns Page');
      campaignRemoveEvent(merchant, isLoggedIn, 'kampanyalar', headerName);
    } else {
      selectCampaign(campaign);
      campaignApplyEvent(merchant, isLoggedIn, 'kampanyalar', headerName);
    }
    navigation.goBack();
  };

  return (
    <View style={[frame, styles.row]}>
      <Touchable onPress={onPress} style={styles.campaign}>
        <Row gap={12}>
          <Picture uri={imageUri} fit="contain" style={styles.picture} />
          <Label numberOfLines={2} style={styles.name}>
            {headerName}
          </Label>
          <Icon source="alt_arrow_right" color="BW-jet" />
        </Row>
        {/* Beside the picture, narrow phones would cut it before it says what the campaign gives. */}
        <Caption numberOfLines={2}>{campaignInfo}</Caption>
      </Touchable>
      <ChoosePill
        isSelected={isSelected}
        text={translate(isSelected ? 'campaigns.remove' : 'campaigns.apply')}
        onPress={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, padding: 12 },
  campaign: { gap: 8 },
  picture: { width: 92, aspectRatio: BANNER_RATIO, borderRadius: 6 },
  name: { flex: 1 },
});
