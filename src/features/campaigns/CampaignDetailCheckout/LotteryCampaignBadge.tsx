/*
 * Shows a pill with the number of draw entries that the rule function derives from the campaign,
 * or nothing when that number is 0.
 */
import { StyleSheet, View } from 'react-native';

import { Caption, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { Campaign } from '../data/campaign';
import { drawEntriesOf } from '../rules/drawEntriesOf';

const WON = 'kazandın!';

/** How many entries the user has earned in the campaign's draw. */
export function LotteryCampaignBadge({ campaign }: { campaign: Campaign }) {
  // With 3 entries the pill reads "3 çekiliş hakkı kazandın!", the first part in bold. The space
  // between the two parts sits at the end of the first text, as the row sets no gap.
  const entries = drawEntriesOf(campaign);
  if (entries === 0) return null;
  return (
    <View style={styles.pill}>
      <CustomText typography="Caption1" weight="bold" color="BW-white" numberOfLines={2}>
        {`${entries} çekiliş hakkı `}
      </CustomText>
      <Caption color="BW-white" numberOfLines={2}>
        {WON}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 24,
    backgroundColor: colors['green-5star'],
  },
});
