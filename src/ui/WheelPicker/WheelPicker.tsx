import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { type ComponentRef, useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  Image,
  type ImageSourcePropType,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { Row } from '../Row/Row';
import { CustomText, Heading } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { Touchable } from '../Touchable/Touchable';
import { DROPDOWN_ITEM_HEIGHT, rowInBand, wheelLayout, wheelSizes } from './wheel';
import { wheelSnapping } from './wheelSnapping';

export interface PickerItem<Value = unknown> {
  /** Tells the rows of one list apart. */
  title: string;
  value: Value;
  image?: ImageSourcePropType;
}

interface WheelPickerProps<Value> {
  title: string;
  data: PickerItem<Value>[];
  /** Of the two buttons, in place of the current channel's. */
  color?: ColorName;
  initialIndex?: number;
  alignItems?: 'center' | 'flex-start';
  /** An empty list reports no item. */
  onSelectedValue: (index: number, item?: PickerItem<Value>) => void;
  /** Called when the person closes the picker without a choice. */
  handlePicker?: () => void;
}

/** A list for the bottom sheet, of which one row is scrolled into a band. Only "select" reports it. */
export function WheelPicker<Value>({
  title,
  data,
  color,
  initialIndex = 0,
  alignItems = 'center',
  onSelectedValue,
  handlePicker,
}: WheelPickerProps<Value>) {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  const list = useRef<ComponentRef<typeof BottomSheetFlatList>>(null);
  const [selected, setSelected] = useState(initialIndex);
  // The list's own account of the rows in view may stay behind after a long way. Its types lack this notice.
  const follow = {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setSelected(rowInBand(nativeEvent.contentOffset.y, data.length)),
  };
  const buttonColor = color ?? themeColor;
  const bandColor = !color && merchant === 'Pickup' ? 'blue-sonic' : 'red-firetruck';

  const close = () => {
    handlePicker?.();
    CustomBottomSheet.hide();
  };
  const select = () => {
    CustomBottomSheet.hide();
    onSelectedValue(selected, data[selected]);
  };
  const turn = ({ nativeEvent }: AccessibilityActionEvent) => {
    const next = selected + (nativeEvent.actionName === 'increment' ? 1 : -1);
    if (data[next]) list.current?.scrollToOffset({ offset: next * DROPDOWN_ITEM_HEIGHT });
  };

  return (
    <View>
      <Row gap={12} style={styles.header}>
        <Touchable onPress={close}>
          <CustomText typography="Subtitle1" weight="medium" color={buttonColor}>
            {t('dropdown.content.close')}
          </CustomText>
        </Touchable>
        <Heading textAlign="center" numberOfLines={1} role="heading" style={styles.title}>
          {title}
        </Heading>
        <Touchable onPress={select}>
          <CustomText typography="Subtitle1" weight="medium" color={buttonColor}>
            {t('dropdown.content.select')}
          </CustomText>
        </Touchable>
      </Row>
      <View style={styles.wheel}>
        <View style={[styles.band, { backgroundColor: colors[bandColor] }]} />
        <BottomSheetFlatList
          ref={list}
          data={data}
          extraData={selected}
          keyExtractor={(item: PickerItem<Value>) => item.title}
          renderItem={({ item, index }: { item: PickerItem<Value>; index: number }) => (
            <View style={[styles.row, { justifyContent: alignItems }, wheelSnapping.row]}>
              {!!item.image && <Image source={item.image} style={styles.image} />}
              <CustomText
                typography="Subtitle1"
                color="BW-jet"
                weight={index === selected ? 'bold' : 'regular'}
                numberOfLines={1}
              >
                {item.title}
              </CustomText>
            </View>
          )}
          getItemLayout={wheelLayout}
          initialScrollIndex={data.length > 0 ? initialIndex : undefined}
          snapToInterval={DROPDOWN_ITEM_HEIGHT}
          {...follow}
          showsVerticalScrollIndicator={false}
          accessible
          tabIndex={0}
          role="slider"
          aria-label={title}
          aria-valuemin={0}
          aria-valuemax={data.length - 1}
          aria-valuenow={selected}
          aria-valuetext={data[selected]?.title}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={turn}
          style={wheelSnapping.list}
          contentContainerStyle={styles.rows}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 38, paddingHorizontal: 16 },
  title: { flex: 1 },
  wheel: { height: wheelSizes.list },
  band: {
    position: 'absolute',
    top: (wheelSizes.list - wheelSizes.band) / 2,
    left: 0,
    right: 0,
    height: wheelSizes.band,
    borderRadius: 8,
  },
  rows: { paddingVertical: wheelSizes.rim, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: DROPDOWN_ITEM_HEIGHT },
  image: { width: 20, height: 20, borderRadius: 10, resizeMode: 'contain' },
});
