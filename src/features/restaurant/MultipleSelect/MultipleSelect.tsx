/*
 * Draws a titled frame that unfolds into a list of options or boxes. The caller owns the choice: a
 * press finds the item by its id and hands it to `onChangeValue`, and the marks change when a new
 * `value` comes back. Whether the list is open is kept here, though a change of `opened` overrides
 * it. `useUnfolding` turns that state into an animated height and keeps the list drawn until it
 * has finished closing.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslate } from '#/i18n/translate';
import { Chevron } from '#/ui/Icon/Chevron';
import { useErrorHint } from '#/ui/Input/useErrorHint';
import { Caption, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';
import { useSameFunction } from '#/ui/Touchable/useSameFunction';

import { Box, Option, ROW_HEIGHT } from './MultipleSelectOption';
import { MultipleSelectTitle } from './MultipleSelectTitle';
import { useUnfolding } from './useUnfolding';

/**
 * What a custom row gets to draw itself: the field names to read from the item, its present state
 * and the function to call on a press.
 */
interface RowState {
  disabled: boolean;
  labelKey: string;
  valueKey: string;
  priceKey: string;
  isChecked: boolean;
  onChange: () => void;
}

interface MultipleSelectProps<Item extends object> {
  list: Item[];
  /** Those of the list that are shown as chosen. */
  value?: Item[];
  /** The fields of an item: its text, what tells it from others, and what it costs. */
  labelKey?: string;
  /**
   * Values of this field are compared as strings and serve as React keys, so they must differ
   * within the list.
   */
  valueKey?: string;
  priceKey?: string;
  /**
   * Used as the title; without it a translated default is shown.
   */
  placeholder?: string;
  /** A hint above the open list. */
  description?: string;
  currency?: string;
  error?: string;
  /** Nothing more can be chosen, but all that is chosen can be given up. */
  maxChoice?: boolean;
  /** Shows the items as boxes that are struck through when they are chosen. */
  box?: boolean;
  /** Opens or closes the list whenever it changes; null leaves it to whoever presses the title. */
  opened?: boolean | null;
  /**
   * Called when the title is pressed, not when a change of `opened` moves the list.
   */
  onToggle?: (isOpen: boolean) => void;
  /** Receives the one item that was pressed. */
  onChangeValue?: (items: Item[]) => void;
  disabled?: boolean;
  /**
   * Used in the plain list, not for boxes. Returning null or undefined for an item falls back to
   * the standard `Option`.
   */
  renderItem?: (item: Item, state: RowState) => ReactNode;
  maxHeight?: number;
  testID?: string;
}

/**
 * Room for five rows of `ROW_HEIGHT`; longer lists scroll.
 */
const MAX_HEIGHT = 200;
const BOXES_IN_ROW = 3;

/** A list that opens under its title, from which people choose as many items as they may. */
export function MultipleSelect<Item extends object>({
  list,
  value = [],
  labelKey = 'label',
  valueKey = 'value',
  priceKey = 'price',
  placeholder,
  description = '',
  currency = 'TL',
  error = '',
  maxChoice = false,
  box = false,
  opened = false,
  onToggle,
  onChangeValue,
  disabled = false,
  renderItem,
  maxHeight,
  testID = 'multiple-select',
}: MultipleSelectProps<Item>) {
  const translate = useTranslate();
  const title = placeholder ?? translate('restaurantProduct.ingredients');
  // Null counts as closed at the start.
  const [isOpen, setIsOpen] = useState(opened ?? false);
  // Remembers the last `opened` that was seen, so that just a change of it moves the list. If
  // `opened` stays true and the title is pressed, the list closes and stays closed.
  const [given, setGiven] = useState(opened);
  // State is set while rendering, so React renders again before the children are drawn with the
  // old state. The comparison is needed to keep this from looping.
  if (given !== opened) {
    setGiven(opened);
    if (opened !== null) setIsOpen(opened);
  }

  // An estimate until `onLayout` measures the wrapped boxes, whose widths depend on their texts.
  // Seven items make three rows: 3 × 40 + 16 = 136, where 16 equals the bottom padding of
  // `styles.boxes`.
  const [boxesHeight, setBoxesHeight] = useState(
    () => Math.min(MAX_HEIGHT, ROW_HEIGHT * Math.ceil(list.length / BOXES_IN_ROW)) + 16,
  );
  // Without `maxHeight`, three items give 120 and seven give 200 instead of 280. A given
  // `maxHeight` is taken as the height itself.
  const listHeight = maxHeight ?? Math.min(MAX_HEIGHT, ROW_HEIGHT * list.length);
  // `isDrawn` outlasts `isOpen` while the list shrinks; the description depends on `isOpen` and
  // goes at once.
  const { isDrawn, style } = useUnfolding(isOpen, box ? boxesHeight : listHeight);

  // `isOpen` still holds the old value in this call, so both lines negate it to get the new one.
  const toggle = () => {
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  };

  // One function that takes an id serves all rows, so the memoised `Option` and `Box` need no
  // closure of their own. An id that is no longer in the list is ignored.
  const choose = useSameFunction((id: string) => {
    const item = list.find((one) => fieldOf(one, valueKey) === id);
    if (item) onChangeValue?.([item]);
  });

  // Compares ids and not objects, so `value` may hold copies of the list's items.
  const chosen = new Set(value.map((item) => fieldOf(item, valueKey)));
  const options = list.map((item) => {
    const id = fieldOf(item, valueKey);
    const isChecked = chosen.has(id);
    // A chosen row stays open to presses so that it can be given up. With `maxChoice` and two of
    // seven items chosen, the other five are locked.
    const isDisabled = !isChecked && (disabled || maxChoice);
    return { item, id, label: fieldOf(item, labelKey), isChecked, isDisabled };
  });

  return (
    <View testID={testID}>
      <View style={[styles.frame, error !== '' && styles.wrong]}>
        <Touchable
          onPress={toggle}
          disabled={disabled}
          activeOpacity={1}
          hitSlop={wide}
          aria-expanded={isOpen}
          accessibilityHint={useErrorHint(title, error || undefined)}
          style={styles.header}
        >
          <MultipleSelectTitle
            text={title}
            count={value.length}
            disabled={disabled}
            testID={`${testID}-Label`}
          />
          <Chevron isOpen={isOpen} />
        </Touchable>
        {isOpen && description !== '' && (
          <Caption testID={`${testID}-Description`} style={styles.description}>
            {description}
          </Caption>
        )}
        {isDrawn && (
          <Animated.View style={[styles.content, style]}>
            <ScrollView nestedScrollEnabled testID={`${testID}-ScrollView`}>
              {box ? (
                <View
                  style={styles.boxes}
                  onLayout={({ nativeEvent }) => setBoxesHeight(nativeEvent.layout.height)}
                >
                  {options.map(({ id, label, isChecked }) => (
                    <Box key={id} id={id} label={label} isChecked={isChecked} onPress={choose} />
                  ))}
                </View>
              ) : (
                options.map(({ item, id, label, isChecked, isDisabled }) => (
                  <Fragment key={id}>
                    {renderItem?.(item, {
                      disabled: isDisabled,
                      labelKey,
                      valueKey,
                      priceKey,
                      isChecked,
                      // Leads a custom row through the same path as the standard one, with its id
                      // already filled in.
                      onChange: () => choose(id),
                    }) ?? (
                      <Option
                        id={id}
                        label={label}
                        price={fieldOf(item, 'price')}
                        currency={currency}
                        isChecked={isChecked}
                        isDisabled={isDisabled}
                        onPress={choose}
                      />
                    )}
                  </Fragment>
                ))
              )}
            </ScrollView>
          </Animated.View>
        )}
      </View>
      {error !== '' && (
        <CustomText
          typography="Caption1"
          color="red-chilipepper"
          aria-live="polite"
          testID={`${testID}-Error`}
          style={styles.error}
        >
          {error}
        </CustomText>
      )}
    </View>
  );
}

/**
 * The key is a plain string that the item's type doesn't know, hence `Reflect.get`. A missing or
 * null field becomes an empty string, while 0 becomes "0".
 */
const fieldOf = (item: object, key: string): string => String(Reflect.get(item, key) ?? '');

const wide = { top: 12, bottom: 12, left: 16, right: 16 };

/**
 * `content` hides its overflow, otherwise the rows would stick out while the height is animated.
 */
const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors['BW-disable'],
    backgroundColor: colors['BW-white'],
  },
  wrong: { borderColor: colors['brand-red-dark10'] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 16,
    paddingRight: 12,
    paddingVertical: 12,
  },
  description: { paddingHorizontal: 16, paddingBottom: 8 },
  content: { overflow: 'hidden' },
  boxes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  error: { marginTop: 4, paddingHorizontal: 16 },
});
