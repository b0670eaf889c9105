import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Chips } from '#/ui/Chips/Chips';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

interface SearchHistoryProps {
  past?: string[];
  onClear: () => void;
  onSearch: (text: string) => void;
}

/** Earlier searches, each of which can be run again. */
export function SearchHistory({ past = [], onClear, onSearch }: SearchHistoryProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  if (past.length === 0) return null;

  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <CustomText typography="Headline2" weight="bold" color="BW-jet" style={styles.text}>
          {translate('searchRestaurant.searcHistory')}
        </CustomText>
        <Touchable onPress={onClear}>
          <CustomText typography="Subtitle1" color={themeColor}>
            {translate('clear')}
          </CustomText>
        </Touchable>
      </View>
      <View style={styles.chips}>
        {past.map((text) => (
          <Touchable key={text} onPress={() => onSearch(text)} hitSlop={4} style={styles.chip}>
            <Chips label={text} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, backgroundColor: colors['BW-white'] },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { maxWidth: '100%' },
});
