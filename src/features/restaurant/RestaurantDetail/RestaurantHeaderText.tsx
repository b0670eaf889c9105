/*
 * Draws the title, the delivery terms with the rating, the ways to pay, a campaign and whatever
 * notices the caller passes in. It keeps no state: props decide which rows appear, and presses go
 * straight back through the two callbacks. The rating and the payment row each carry the one
 * control that leads to their callback, so hiding either also hides that way on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scoring } from '#/features/discovery/RestaurantCard/Scoring';
import { formatCommentCount } from '#/features/discovery/rules/restaurantTexts';
import { useTranslate } from '#/i18n/translate';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Caption, CustomText } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

export interface RestaurantHeaderTextProps {
  title: string;
  /** The terms of delivery, or the way to the restaurant. */
  description?: string;
  /** The ways to pay. */
  cardMethods: string;
  /**
   * An empty string counts as none, so no card is drawn for it.
   */
  campaignText?: string;
  /**
   * A missing rate counts as 0 and hides the stars only. With a rate of 0 and 12 comments the
   * count and the arrow still show; with both at 0 the whole touchable goes.
   */
  commentRate?: number;
  commentCount?: number;
  onClickComments: () => void;
  /**
   * Called from the text beside the payment methods, which isn't drawn when cardMethods is empty.
   */
  onPressInfoButton: () => void;
  /** Notices. */
  children?: ReactNode;
}

/** What there is to know before looking at the menu. */
export function RestaurantHeaderText({
  title,
  description,
  cardMethods,
  campaignText,
  commentRate = 0,
  commentCount = 0,
  onClickComments,
  onPressInfoButton,
  children,
}: RestaurantHeaderTextProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <View style={styles.texts}>
      <CustomText typography="Title2" weight="bold" color="BW-jet" accessibilityRole="header">
        {title}
      </CustomText>
      <Row gap={12} style={styles.row}>
        <Body numberOfLines={1} style={styles.beginning}>
          {description}
        </Body>
        {(commentRate > 0 || commentCount > 0) && (
          <Touchable onPress={onClickComments} style={styles.rating}>
            {commentRate > 0 && <Scoring rate={commentRate} />}
            {commentCount > 0 && <Caption>{formatCommentCount(commentCount)}</Caption>}
            <Icon source="alt_arrow_right" color="BW-stone" size={16} />
          </Touchable>
        )}
      </Row>
      {cardMethods !== '' && (
        <Row gap={12} style={styles.row}>
          <Body numberOfLines={1} style={styles.beginning}>
            {cardMethods}
          </Body>
          <Body color={themeColor} accessibilityRole="button" onPress={onPressInfoButton}>
            {translate('restaurantDetail.seeMore')}
          </Body>
        </Row>
      )}
      {campaignText ? <CampaignCard icon="confetti" text={campaignText} numberOfLines={3} /> : null}
      {children}
    </View>
  );
}

/**
 * The flex of beginning gives a text the width its neighbour leaves, so a long line is cut instead
 * of pushing the rating or the link aside.
 */
const styles = StyleSheet.create({
  texts: { gap: 8, padding: 16 },
  row: { justifyContent: 'space-between' },
  beginning: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
