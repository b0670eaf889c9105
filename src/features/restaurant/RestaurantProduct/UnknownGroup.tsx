import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Caption, Label } from '#/ui/Text/Text';

import type { ChoiceGroup } from '../data/product';
import { groupKey, isBelowMinimum } from '../rules/itemOptions';
import { useGroupInView } from './useGroupInView';

interface UnknownGroupProps {
  group: ChoiceGroup;
  parentGroup?: ChoiceGroup;
}

/** A group of a kind that only newer versions of the app can draw: nobody hears of it who can do without. */
export function UnknownGroup({ group, parentGroup }: UnknownGroupProps) {
  const translate = useTranslate();
  const { view } = useGroupInView(groupKey(group, parentGroup));
  if (!isBelowMinimum(group)) return null;
  return (
    <View ref={view} collapsable={false}>
      <Label>{group.name}</Label>
      <Caption color="brand-red">{translate('restaurantProduct.unknownGroup')}</Caption>
    </View>
  );
}
