import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatAndAddCurrency } from '#/services/format/money';
import { Badge } from '#/ui/Badge/Badge';
import { Picture } from '#/ui/Picture/Picture';
import { OldPrice } from '#/ui/Text/OldPrice';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { shadow } from '#/ui/theme/shadow';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { MenuDirection, MenuProduct } from '../data/storeCatalog';
import { PRODUCT_CARD_HEIGHT, VERTICAL_PRODUCT_CARD_HEIGHT } from '../rules/menuLayout';

interface MenuCardProps {
  menuData: MenuProduct;
  /** Nothing can be ordered: the card loses its colours and takes no presses. */
  disabled?: boolean;
  type?: MenuDirection;
  onPress: (product: MenuProduct) => void;
}

/** A product of the menu. A long menu draws hundreds: it draws again only when something of its own has changed. */
export const MenuCard = memo(function MenuCard({
  menuData,
  disabled = false,
  type = 'vertical',
  onPress,
}: MenuCardProps) {
  const { themeColor } = useTheme();
  const { productName, productDetail, price, notSalesPrice, salesBadge } = menuData;
  const currency = menuData.currency || '₺';
  const isLying = type === 'horizontal';

  return (
    <Touchable
      disabled={disabled}
      hitSlop={0}
      onPress={() => onPress(menuData)}
      style={isLying ? styles.lying : styles.standing}
    >
      <MenuPicture menuData={menuData} disabled={disabled} type={type} />
      <View style={isLying ? styles.beside : styles.beneath}>
        <Label numberOfLines={isLying ? 1 : 2}>{productName}</Label>
        {isLying && productDetail ? <Caption numberOfLines={2}>{productDetail}</Caption> : null}
        <View style={styles.prices}>
          <Label color={themeColor}>{formatAndAddCurrency(price, currency)}</Label>
          {notSalesPrice ? (
            <OldPrice>{formatAndAddCurrency(notSalesPrice, currency)}</OldPrice>
          ) : null}
          {isLying && salesBadge && notSalesPrice ? (
            <Badge label={salesBadge} style={styles.salesBadge} />
          ) : null}
        </View>
      </View>
    </Touchable>
  );
});

/** A picture that can't be had leaves its room to the texts. */
function MenuPicture({
  menuData: { imageUrl, salesBadge, badge, quantity = 0 },
  disabled,
  type,
}: Required<Omit<MenuCardProps, 'onPress'>>) {
  const { themeColor } = useTheme();
  const [hasFailed, setHasFailed] = useState(false);
  if (!imageUrl || hasFailed) return null;
  return (
    <View style={type === 'horizontal' ? styles.smallPicture : styles.widePicture}>
      <Picture
        uri={imageUrl}
        fit="contain"
        isGrey={disabled}
        onError={() => setHasFailed(true)}
        style={styles.picture}
      />
      {type === 'vertical' && salesBadge ? <Badge label={salesBadge} position={topRight} /> : null}
      {badge ? <Badge label={badge} position={bottomRight} /> : null}
      {quantity > 0 && (
        <Badge
          label={quantity}
          variant={themeColor === 'brand-blue' ? 'secondary' : 'primary'}
          position={bottomRight}
          style={styles.quantity}
        />
      )}
    </View>
  );
}

const topRight = { top: 6, right: 6 };
const bottomRight = { bottom: 6, right: 6 };

const styles = StyleSheet.create({
  lying: {
    height: PRODUCT_CARD_HEIGHT,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
  },
  standing: {
    ...shadow,
    width: 160,
    height: VERTICAL_PRODUCT_CARD_HEIGHT,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
  },
  smallPicture: { ...frame, width: 110, height: 82 },
  widePicture: { ...frame, borderBottomLeftRadius: 0, borderBottomRightRadius: 0, height: 119 },
  picture: { flex: 1, borderRadius: 11 },
  beside: { flex: 1, gap: 4 },
  beneath: { flex: 1, justifyContent: 'space-between', padding: 8 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  salesBadge: { marginLeft: 'auto' },
  quantity: {
    minWidth: 25,
    height: 25,
    justifyContent: 'center',
    borderRadius: 12.5,
    borderWidth: 1,
    borderColor: colors['BW-white'],
  },
});
