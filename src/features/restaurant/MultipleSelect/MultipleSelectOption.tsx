/*
 * Draws one choice of the multiple select, either as a check box row with a price or as a framed
 * text. Both are memoised and report a press by passing their `id` to `onPress`, so the parent can
 * hand the same function to all of them. Neither keeps state: the mark follows `isChecked`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { Body, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface BoxProps {
  id: string;
  label: string;
  isChecked: boolean;
  /**
   * Has to keep its identity between renders, or `memo` would draw every row again.
   */
  onPress: (id: string) => void;
}

interface OptionProps extends BoxProps {
  /**
   * Converted with `Number` for the comparison, but shown as it was given.
   */
  price: string;
  currency: string;
  isDisabled: boolean;
}

/**
 * `MultipleSelect` multiplies this by the number of items to get the height of the open list, so
 * the row style and that sum must go on sharing it.
 */
export const ROW_HEIGHT = 40;

// Lists may be long: a press draws only what it has changed.

/** A check box with its text and its price. */
export const Option = memo(function Option({
  id,
  label,
  price,
  currency,
  isChecked,
  isDisabled,
  onPress,
}: OptionProps) {
  // A price above zero is shown with a plus sign, as in "+12.5 TL". Zero, an empty string or text
  // that isn't a number fails the comparison and shows the word for free.
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <CheckBox
        checked={isChecked}
        disabled={isDisabled}
        title={label}
        weight="regular"
        onChange={() => onPress(id)}
        hitSlop={high}
        end={
          <Body>
            {Number(price) > 0 ? `+${price} ${currency}` : translate('restaurantProduct.free')}
          </Body>
        }
      />
    </View>
  );
});

/** A text in a frame, struck through when it is chosen. */
export const Box = memo(function Box({ id, label, isChecked, onPress }: BoxProps) {
  return (
    <Touchable
      onPress={() => onPress(id)}
      hitSlop={0}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      style={styles.box}
    >
      <CustomText
        typography="Subtitle1"
        color={isChecked ? 'brand-red' : 'BW-jet'}
        style={isChecked && styles.struck}
      >
        {label}
      </CustomText>
    </Touchable>
  );
});

const high = { top: 9, bottom: 9, left: 0, right: 0 };

const styles = StyleSheet.create({
  row: { minHeight: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  box: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors['BW-lilia'],
  },
  struck: { textDecorationLine: 'line-through' },
});
