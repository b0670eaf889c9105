import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Card } from '#/ui/Card/Card';
import { CustomText } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { Campaign } from '../data/campaign';

/** For how many people the campaign is, and from what price on. */
export function PersonCard({ campaign: { campaignInfo } }: { campaign: Campaign }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { personCount, pricePerPerson } = campaignInfo ?? {};
  if (!personCount) return null;
  return (
    <Card style={styles.card}>
      <CustomText typography="Headline2" weight="bold" color={themeColor}>
        {`${personCount} ${translate('campaign.person')}`}
      </CustomText>
      {!!pricePerPerson && (
        <CustomText typography="Subtitle1" color="BW-stone">
          {`${translate('campaign.withPerson')} `}
          <CustomText typography="Subtitle1" weight="bold" color={themeColor}>
            {`${pricePerPerson} TL`}
          </CustomText>
          {` ${translate('campaign.withPersonAfter')}`}
        </CustomText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: 16 },
});
