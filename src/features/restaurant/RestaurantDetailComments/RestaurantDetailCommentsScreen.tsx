/*
 * Shows a heading with a count and a rating, two chips, and a list of comments beneath them. All
 * its content is fixed in the code or translated, so it takes no props and loads nothing. Each row
 * gets the entire list along with its own record, because the row itself works out whether it is
 * the last.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Scoring } from '#/features/discovery/RestaurantCard/Scoring';
import { useTranslate } from '#/i18n/translate';
import { Chips } from '#/ui/Chips/Chips';
import { Row } from '#/ui/Row/Row';
import { Heading } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import { MOCK_COMMENT_LIST } from './comments';
import { RestaurantComment } from './RestaurantComment';

/**
 * Shown right after the translated title, as it stands; it isn't counted from the list.
 */
const COUNT = '(326+)';
const RATE = 4.6;

/** What customers say of a restaurant: examples, until the back end has the real ones. */
export function RestaurantDetailCommentsScreen() {
  const translate = useTranslate();
  return (
    <View style={styles.page}>
      <Row gap={12} style={styles.title}>
        <Heading style={styles.text}>
          {translate('restaurantDetail.commentsTitle')}
          {COUNT}
        </Heading>
        <Scoring rate={RATE} />
      </Row>
      <View style={styles.chips}>
        <Touchable>
          <Chips variant="defaultLine" label={translate('restaurantDetail.latest')} />
        </Touchable>
        <Touchable>
          <Chips variant="default" label={translate('restaurantDetail.oldest')} />
        </Touchable>
      </View>
      <FlatList
        data={MOCK_COMMENT_LIST}
        keyExtractor={(_, index) => `${index}`}
        showsVerticalScrollIndicator={false}
        renderItem={({ item, index }) => (
          <RestaurantComment data={MOCK_COMMENT_LIST} index={index} {...item} />
        )}
      />
    </View>
  );
}

/**
 * The heading may shrink, so a long translation wraps and leaves the stars their room. The page
 * fills the screen's height, within which the list scrolls on its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, padding: 16 },
  title: { justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  chips: { flexDirection: 'row', gap: 8 },
});
