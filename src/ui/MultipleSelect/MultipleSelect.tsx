import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslate } from '#/i18n/translate';

import { CheckBox } from '../CheckBox/CheckBox';
import { Chevron } from '../Icon/Chevron';
import { CustomText } from '../Text/Text';
import { colors } from '../theme/colors';
import { Touchable } from '../Touchable/Touchable';
import { MultipleSelectTitle } from './MultipleSelectTitle';
import { useUnfolding } from './useUnfolding';

interface RowState {
  disabled: boolean;
  labelKey: string;
  valueKey: string;
  priceKey: string;
  isChecked: boolean;
  onChange: () => void;
}

export interface MultipleSelectProps<Item extends object> {
  list: Item[];
  /** Those of the list that are shown as chosen. */
  value?: Item[];
  /** The fields of an item: its text, what tells it from others, and what it costs. */
  labelKey?: string;
  valueKey?: string;
  priceKey?: string;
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
  onToggle?: (isOpen: boolean) => void;
  /** Receives the one item that was pressed. */
  onChangeValue?: (items: Item[]) => void;
  disabled?: boolean;
  renderItem?: (item: Item, state: RowState) => ReactNode;
  maxHeight?: number;
  testID?: string;
}

const ROW_HEIGHT = 40;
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
  maxHeight = Math.min(MAX_HEIGHT, ROW_HEIGHT * list.length),
  testID = 'multiple-select',
}: MultipleSelectProps<Item>) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(opened ?? false);
  const [given, setGiven] = useState(opened);
  if (given !== opened) {
    setGiven(opened);
    if (opened !== null) setIsOpen(opened);
  }

  const [boxesHeight, setBoxesHeight] = useState(
    () => Math.min(MAX_HEIGHT, ROW_HEIGHT * Math.ceil(list.length / BOXES_IN_ROW)) + 16,
  );
  const { isDrawn, style } = useUnfolding(isOpen, box ? boxesHeight : maxHeight);

  const toggle = () => {
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  };

  const chosen = new Set(value.map((item) => fieldOf(item, valueKey)));
  const rows = list.map((item) => {
    const isChecked = chosen.has(fieldOf(item, valueKey));
    const state: RowState = {
      disabled: !isChecked && (disabled || maxChoice),
      labelKey,
      valueKey,
      priceKey,
      isChecked,
      onChange: () => onChangeValue?.([item]),
    };
    return { item, key: fieldOf(item, valueKey), label: fieldOf(item, labelKey), state };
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
          style={styles.header}
        >
          <MultipleSelectTitle
            text={placeholder ?? translate('restaurantProduct.ingredients')}
            count={value.length}
            disabled={disabled}
            testID={`${testID}-Label`}
          />
          <Chevron isOpen={isOpen} />
        </Touchable>
        {isOpen && description !== '' && (
          <CustomText
            typography="Caption1"
            color="BW-stone"
            testID={`${testID}-Description`}
            style={styles.description}
          >
            {description}
          </CustomText>
        )}
        {isDrawn && (
          <Animated.View style={[styles.content, style]}>
            <ScrollView nestedScrollEnabled testID={`${testID}-ScrollView`}>
              {box ? (
                <View
                  style={styles.boxes}
                  onLayout={({ nativeEvent }) => setBoxesHeight(nativeEvent.layout.height)}
                >
                  {rows.map(({ key, label, state }) => (
                    <Box key={key} label={label} {...state} />
                  ))}
                </View>
              ) : (
                rows.map(({ item, key, label, state }) => (
                  <View key={key} style={styles.row}>
                    {renderItem?.(item, state) ?? (
                      <CheckBox
                        checked={state.isChecked}
                        disabled={state.disabled}
                        title={label}
                        weight="regular"
                        onChange={state.onChange}
                        hitSlop={high}
                        end={
                          <CustomText typography="Subtitle1" color="BW-stone">
                            {Number(fieldOf(item, 'price')) > 0
                              ? `+${fieldOf(item, 'price')} ${currency}`
                              : translate('restaurantProduct.free')}
                          </CustomText>
                        }
                      />
                    )}
                  </View>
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

const fieldOf = (item: object, key: string): string => String(Reflect.get(item, key) ?? '');

const Box = ({ label, isChecked, onChange }: RowState & { label: string }) => (
  <Touchable
    onPress={onChange}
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

const wide = { top: 12, bottom: 12, left: 16, right: 16 };
const high = { top: 9, bottom: 9, left: 0, right: 0 };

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
  row: { minHeight: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  boxes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  box: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors['BW-lilia'],
  },
  struck: { textDecorationLine: 'line-through' },
  error: { marginTop: 4, paddingHorizontal: 16 },
});
