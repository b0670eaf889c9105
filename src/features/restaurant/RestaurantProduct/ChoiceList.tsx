import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { MultipleSelect } from '#/ui/MultipleSelect/MultipleSelect';

import { ActionWayInfoEnum, type ChoiceGroup } from '../data/product';
import { choiceItemsEdit, type PricedChoiceItem } from '../rules/choicePrices';
import { groupKey } from '../rules/itemOptions';
import { HEADER_HEIGHT } from './productLayout';
import { useGroupSelection } from './RestaurantDetailProvider';

interface ChoiceListProps {
  group: ChoiceGroup;
  /** The group whose item stands for the product that this one belongs to. */
  parentGroup?: ChoiceGroup;
  salesChannelId: string;
  onToggleItem: (item: PricedChoiceItem) => void;
  onOpen?: () => void;
}

/** A group of which several items can be ticked, or ingredients left out. */
export function ChoiceList({
  group,
  parentGroup,
  salesChannelId,
  onToggleItem,
  onOpen,
}: ChoiceListProps) {
  const translate = useTranslate();
  const { error = false, currency } = useGroupSelection() ?? {};
  const { view, showWhole } = useGroupInView(groupKey(group, parentGroup));
  const { choiceItems, choiceItemsIsDefault: chosen } = choiceItemsEdit(group, salesChannelId);
  const { min = 0, max } = group;
  const takesOut = group.actionWayInfo?.value === ActionWayInfoEnum.removeOut;
  const isFailing = error && min > chosen.length;

  return (
    <View ref={view} collapsable={false}>
      <MultipleSelect
        box={takesOut}
        list={choiceItems}
        value={chosen}
        labelKey="name"
        valueKey="id"
        placeholder={group.name}
        description={
          takesOut || typeof max !== 'number'
            ? ''
            : translate('restaurantProduct.maxValue', { maxValue: max })
        }
        currency={currency}
        maxChoice={max === chosen.length}
        opened={isFailing || null}
        error={
          isFailing && group.isRequired
            ? translate('restaurantProduct.minValue', { minValue: min })
            : ''
        }
        onToggle={(isOpen) => {
          if (!isOpen) return;
          showWhole();
          onOpen?.();
        }}
        onChangeValue={([item]) => item && onToggleItem(item)}
      />
    </View>
  );
}

/** By then a list has opened, and those above, which may fail too, have pushed this one down. */
const OPENED_AFTER = 300;
/** Between an opened list and the bar beneath the page. */
const DISTANCE = 16;

/**
 * Scrolls to the group when it is the first that keeps the product out of the basket, and just as far as it takes
 * when people open it at the page's end.
 */
function useGroupInView(key: string) {
  const view = useRef<View>(null);
  const { top } = useSafeAreaInsets();
  const { failed, topRef, parentRef } = useGroupSelection() ?? {};

  const show = useEffectEvent(() =>
    topRef?.current?.measureInWindow((_left, start) =>
      view.current?.measureInWindow((_x, y) => {
        const offset = Math.max(y - start - top - HEADER_HEIGHT - 24, 0);
        parentRef?.current?.scrollTo({ y: offset, animated: true });
      }),
    ),
  );
  useEffect(() => {
    if (failed?.groupKey !== key) return;
    const timer = setTimeout(() => show(), OPENED_AFTER);
    return () => clearTimeout(timer);
  }, [failed, key]);

  const showWhole = () =>
    void setTimeout(() => {
      const page = parentRef?.current?.getNativeScrollRef();
      page?.measureInWindow((_left, pageTop, _width, pageHeight) =>
        topRef?.current?.measureInWindow((_start, start) =>
          view.current?.measureInWindow((_x, y, _listWidth, height) => {
            const hidden = y + height + DISTANCE - (pageTop + pageHeight);
            if (hidden > 0) {
              parentRef?.current?.scrollTo({ y: pageTop - start + hidden, animated: true });
            }
          }),
        ),
      );
    }, OPENED_AFTER);

  return { view, showWhole };
}
