import { StyleSheet } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { Row } from '#/ui/Row/Row';
import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

import { listViewChangedEvent } from '../events';

/** How a list shows its restaurants: as cards, or as lines. */
export type RestaurantLayout = 'vertical' | 'horizontal';

interface RestaurantCardSwitchProps {
  layout: RestaurantLayout;
  totalRestaurantDataCount: number;
  titleCode?: TextKey;
  onToggleSwitch: (layout: RestaurantLayout) => void;
}

/** A list's title, with how many restaurants it shows so far and the choice of its layout. */
export function RestaurantCardSwitch({
  layout,
  totalRestaurantDataCount,
  titleCode = 'home.all-restaurants',
  onToggleSwitch,
}: RestaurantCardSwitchProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const count = totalRestaurantDataCount ? ` (${totalRestaurantDataCount})` : '';

  const toggle = (isList: boolean) => {
    onToggleSwitch(isList ? 'horizontal' : 'vertical');
    listViewChangedEvent(merchant, isList ? 'List View' : 'Card-Based View', currentRouteName());
  };

  return (
    <Row gap={12} style={styles.row}>
      <Heading accessibilityRole="header" style={styles.title}>
        {translate(titleCode) + count}
      </Heading>
      <ToggleSwitch
        type="toggleSwitchWithIcons"
        checked={layout === 'horizontal'}
        onToggle={toggle}
        accessibilityLabel={translate(titleCode)}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    marginTop: 8,
    paddingTop: 10,
    paddingHorizontal: 16,
    paddingBottom: 4,
    backgroundColor: colors['BW-white'],
  },
  title: { flex: 1 },
});
