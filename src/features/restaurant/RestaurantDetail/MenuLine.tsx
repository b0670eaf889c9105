import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { MenuProduct } from '../data/storeCatalog';
import { SUB_TAB_TITLE_HEIGHT } from '../rules/menuLayout';
import type { MenuRow } from '../rules/menuRows';
import { MenuCard } from './MenuCard';

interface MenuLineProps {
  row: MenuRow;
  disabled: boolean;
  onNavigateProduct: (product: MenuProduct) => void;
}

/** One line of the menu, exactly as high as its row says: the tabs lead by these heights. */
export const MenuLine = memo(function MenuLine({
  row,
  disabled,
  onNavigateProduct,
}: MenuLineProps) {
  const card = { disabled, onPress: onNavigateProduct };
  switch (row.kind) {
    case 'title':
      return (
        <View style={styles.title}>
          {row.label ? (
            <Heading numberOfLines={1} accessibilityRole="header">
              {row.label}
            </Heading>
          ) : null}
        </View>
      );
    case 'card':
      return <MenuCard {...card} menuData={row.product} type="horizontal" />;
    case 'pair':
      return (
        <View style={styles.pair}>
          {row.products.map((product) => (
            <MenuCard key={product.id} {...card} menuData={product} type="vertical" />
          ))}
        </View>
      );
    case 'space':
      return <View style={{ height: row.height }} />;
  }
});

const styles = StyleSheet.create({
  title: {
    height: SUB_TAB_TITLE_HEIGHT,
    paddingTop: 16,
    paddingHorizontal: 16,
    backgroundColor: colors['BW-white'],
  },
  pair: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: colors['BW-white'],
  },
});
