import { StyleSheet } from 'react-native';

import { Chevron } from '#/ui/Icon/Chevron';
import { Row } from '#/ui/Row/Row';
import { Body, Heading } from '#/ui/Text/Text';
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
      <Row gap={12}>
        <Heading weight={isOpen ? 'bold' : 'medium'} style={styles.title}>
          {title}
        </Heading>
        <Chevron isOpen={isOpen} />
      </Row>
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
  title: { flex: 1 },
});
