/*
 * Shows one titled text in a rounded box, with a share icon at the end of the title bar. A plain
 * section has a fixed heading and an accordion has one that can be pressed, and both draw the same
 * heading element. The line limit touches only the display: sharing hands over the whole content,
 * also while the section is closed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { shareQuietly } from './shareQuietly';

interface LogAccordionItemProps {
  title: string;
  content: string;
  /** Closed at first, and opened by a press on its title. Without it the content always shows. */
  isAccordion?: boolean;
}

/** More would make the sheet slow. */
const MOST_LINES = 200;

export function LogAccordionItem({ title, content, isAccordion = false }: LogAccordionItemProps) {
  // The prop counts only for the first render. A plain section starts open and has nothing that
  // could close it, and changing isAccordion later would not open or close a mounted section.
  const [isOpen, setIsOpen] = useState(!isAccordion);
  const heading = (
    <CustomText typography="Caption1" weight="bold" color="BW-jet">
      {title}
    </CustomText>
  );

  return (
    <View style={styles.section}>
      <View style={styles.bar}>
        {isAccordion ? (
          <Touchable style={styles.title} aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
            {heading}
          </Touchable>
        ) : (
          <View style={styles.title}>{heading}</View>
        )}
        <Icon
          source="share"
          size={styles.share}
          color="BW-stone"
          accessibilityLabel={`Share ${title}`}
          onPress={() => shareQuietly(content)}
        />
      </View>
      {isOpen && (
        <CustomText
          typography="Caption1"
          color="BW-stone"
          numberOfLines={MOST_LINES}
          style={styles.content}
        >
          {content}
        </CustomText>
      )}
    </View>
  );
}

/**
 * The clipping makes the bar's own background follow the rounded corners of the section.
 */
const styles = StyleSheet.create({
  section: { borderRadius: 8, overflow: 'hidden', backgroundColor: colors['BW-pearl'] },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    backgroundColor: colors['BW-lilia'],
  },
  title: { flex: 1, paddingHorizontal: 12, paddingVertical: 8 },
  share: { width: 18, height: 18 },
  content: { paddingHorizontal: 12, paddingVertical: 8 },
});
