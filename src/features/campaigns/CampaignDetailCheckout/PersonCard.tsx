/*
 * Shows the number of people a campaign is meant for and, when known, the price per person, both
 * in the theme colour. Without a number of people the whole card is left out, even if there is a
 * price.
 */
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Card } from '#/ui/Card/Card';
import { Body, Heading, Label } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { Campaign } from '../data/campaign';

/** For how many people the campaign is, and from what price on. */
export function PersonCard({ campaign: { campaignInfo } }: { campaign: Campaign }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  // The fallback to an empty object lets a campaign without this info pass through the
  // destructuring and end at the check below. A count of 0 ends there too. The double negation
  // further down turns a price of 0 into false, because React Native can't render a bare 0 outside
  // a text.
  const { personCount, pricePerPerson } = campaignInfo ?? {};
  if (!personCount) return null;
  return (
    <Card style={styles.card}>
      <Heading color={themeColor}>{`${personCount} ${translate('campaign.person')}`}</Heading>
      {!!pricePerPerson && (
        <Body>
          {`${translate('campaign.withPerson')} `}
          <Label color={themeColor}>{`${pricePerPerson} TL`}</Label>
          {` ${translate('campaign.withPersonAfter')}`}
        </Body>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: 16 },
});
