import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Button } from '#/ui/Button/Button';
import { ButtonSizeEnum } from '#/ui/Button/buttonLooks';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { LiveText } from '#/ui/Text/LiveText';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { useIsNarrow } from '#/ui/theme/useIsNarrow';
import { useMinusPress } from '#/ui/Touchable/useMinusPress';

import type { ItemOption } from '../data/product';
import { channelPriceOf, handleTotalPrice } from '../rules/choicePrices';
import { useProductSelected } from './RestaurantDetailProvider';

export interface RestaurantProductBottomProps {
  count: number;
  disabled: boolean;
  salesChannelId: string;
  /** Receives nothing while a group lacks its choices. */
  onPressAddBasket: (options: ItemOption[] | null | undefined) => void;
  onPressMinus: () => void;
  onPressUp: () => void;
}

/** How many of it, and what that costs. */
export function RestaurantProductBottom({
  count,
  disabled,
  salesChannelId,
  onPressAddBasket,
  onPressMinus,
  onPressUp,
}: RestaurantProductBottomProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isNarrow = useIsNarrow();
  const takeOne = useMinusPress(count, onPressMinus);
  const { product, basketItem, createOrUpdate } = useProductSelected();
  if (!product) return null;

  const own = channelPriceOf(product, salesChannelId);
  const options = handleTotalPrice(product, salesChannelId, basketItem?.cartItem?.itemOptions);
  const price = own?.discountedPrice || own?.price;

  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, 16) }]}>
      <Row gap={8} style={styles.stepper}>
        <Icon
          source={count > 1 ? 'minus_circle' : 'delete'}
          color={count > 1 ? themeColor : 'BW-stone'}
          accessibilityLabel={translate(count > 1 ? 'blindLook.decrease' : 'common.delete')}
          onPress={takeOne}
        />
        <LiveText typography="Subtitle1T" weight="bold" color="BW-jet">
          {count}
        </LiveText>
        <Icon
          source="add_circle"
          color={themeColor}
          accessibilityLabel={translate('blindLook.increase')}
          onPress={onPressUp}
        />
      </Row>
      <View style={styles.button}>
        <Button
          text={translate(
            basketItem ? 'restaurantProduct.updateToBasket' : 'restaurantProduct.addToBasket',
            { price: price === undefined ? '' : formatAndAddCurrency((price + options) * count) },
          )}
          // The words and the amount share a line.
          size={isNarrow ? 'small' : 'medium'}
          disabled={disabled}
          contentStyle={styles.label}
          style={styles.height}
          onPress={() => onPressAddBasket(createOrUpdate())}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
  },
  stepper: { flex: 1 },
  button: { flex: 2 },
  // An amount of four digits has to fit beside the words.
  label: { marginHorizontal: 4 },
  height: { minHeight: ButtonSizeEnum.medium },
});
