import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '#/ui/Row/Row';
import { CustomText, Heading } from '#/ui/Text/Text';

/** One of the things by which restaurants can be chosen. */
export const FilterSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Heading accessibilityRole="header">{title}</Heading>
    {children}
  </View>
);

/** What can be chosen, with the box that chooses it. */
export const FilterRow = ({ text, box }: { text: string; box: ReactNode }) => (
  <Row gap={16}>
    <CustomText typography="Subtitle1T" color="BW-stone" style={styles.text}>
      {text}
    </CustomText>
    {box}
  </Row>
);

const styles = StyleSheet.create({
  section: { gap: 16 },
  text: { flex: 1 },
});
