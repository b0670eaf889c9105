import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { Icon } from '#/ui/Icon/Icon';
import { Skeleton } from '#/ui/Skeleton/Skeleton';
import { Caption } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import { toggled } from '../rules/filterChoices';
import { FilterRow, FilterSection } from './FilterSection';

interface CheckListProps {
  title: string;
  /** Absent until it has arrived: its place is kept, or what stands below would jump. */
  data?: { key: string; name: string }[];
  /** Null leaves everything in. */
  selectedItems?: string[] | null;
  setSelectedItems: (keys: string[] | null) => void;
}

/** So many rows stand there until somebody wants to see them all, the one for everything included. */
const COLLAPSED = 6;

/** The height of one. */
const ROW = 24;

/** Things of which any number may be chosen. */
export function CheckList({ title, data, selectedItems, setSelectedItems }: CheckListProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const [isExpanded, setExpanded] = useState(false);
  const all = translate('filter.allText');
  const toggle = translate(`filter.paymentAndRestaurant.buttonText${isExpanded ? 2 : 1}`);

  return (
    <FilterSection title={title}>
      <FilterRow
        text={all}
        box={
          <CheckBox
            checked={!selectedItems}
            onChange={() => setSelectedItems(null)}
            accessibilityLabel={`${title}: ${all}`}
          />
        }
      />
      {!data &&
        Array.from({ length: COLLAPSED - 1 }, (_, index) => (
          <Skeleton key={index} isLoading height={ROW} />
        ))}
      {data?.slice(0, isExpanded ? undefined : COLLAPSED - 1).map(({ key, name }) => (
        <FilterRow
          key={key}
          text={name}
          box={
            <CheckBox
              checked={selectedItems?.includes(key)}
              onChange={() => setSelectedItems(toggled(selectedItems, key))}
              accessibilityLabel={name}
            />
          }
        />
      ))}
      <Touchable onPress={() => setExpanded(!isExpanded)} style={styles.toggle}>
        <Caption color={themeColor}>{toggle}</Caption>
        {!isExpanded && <Icon source="alt_arrow_down" color={themeColor} size={16} />}
      </Touchable>
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4 },
});
