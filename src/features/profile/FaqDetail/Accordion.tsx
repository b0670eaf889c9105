import { StyleSheet, View } from 'react-native';

import { Chevron } from '#/ui/Icon/Chevron';
import { Body, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface AccordionProps {
  title?: string;
  content?: string;
  isOpen: boolean;
  onPress: () => void;
}

/** A row that opens to show its content. */
export function Accordion({ title, content, isOpen, onPress }: AccordionProps) {
  return (
    <Touchable activeOpacity={0.8} aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <CustomText
          typography="Headline2"
          weight={isOpen ? 'bold' : 'medium'}
          color="BW-jet"
          style={styles.title}
        >
          {title}
        </CustomText>
        <Chevron isOpen={isOpen} />
      </View>
      {isOpen && <Body>{content}</Body>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
