import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { BANNER_RATIO } from '#/ui/CampaignBanner/CampaignBanner';
import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { Row } from '#/ui/Row/Row';
import { Caption, Label } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import { ChoosePill } from '../ChoosePill/ChoosePill';
import { useChoiceStyle } from '../ChoosePill/useChoiceStyle';
import type { Campaign } from '../data/campaign';

interface CampaignToChooseProps {
  campaign: Campaign;
  isSelected: boolean;
  onPress: () => void;
  /** Uses it for the order, or no longer. */
  onChoose: () => void;
}

/** A campaign that fits the basket. */
export function CampaignToChoose({
  campaign: { campaignInfo },
  isSelected,
  onPress,
  onChoose,
}: CampaignToChooseProps) {
  const translate = useTranslate();
  const frame = useChoiceStyle(isSelected);
  return (
    <View style={[frame, styles.row]}>
      <Touchable onPress={onPress} style={styles.campaign}>
        <Row gap={12}>
          <Picture uri={campaignInfo?.imageUri} fit="contain" style={styles.picture} />
          <Label numberOfLines={2} style={styles.name}>
            {campaignInfo?.headerName}
          </Label>
          <Icon source="alt_arrow_right" color="BW-jet" />
        </Row>
        {/* Beside the picture, narrow phones would cut it before it says what the campaign gives. */}
        <Caption numberOfLines={2}>{campaignInfo?.campaignInfo}</Caption>
      </Touchable>
      <ChoosePill
        isSelected={isSelected}
        text={translate(isSelected ? 'campaigns.remove' : 'campaigns.apply')}
        onPress={onChoose}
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
