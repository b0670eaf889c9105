import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Chips } from '#/ui/Chips/Chips';
import { Row } from '#/ui/Row/Row';
import { Body, Heading } from '#/ui/Text/Text';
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
      <Row gap={12}>
        <Heading style={styles.text}>{translate('searchRestaurant.searcHistory')}</Heading>
        <Touchable onPress={onClear}>
          <Body color={themeColor}>{translate('clear')}</Body>
        </Touchable>
      </Row>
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
  text: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { maxWidth: '100%' },
});
