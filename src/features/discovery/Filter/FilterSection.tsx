import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '#/ui/Text/Text';

/** One of the things by which restaurants can be chosen. */
export const FilterSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <CustomText typography="Headline2" weight="bold" color="BW-jet" accessibilityRole="header">
      {title}
    </CustomText>
    {children}
  </View>
);

/** What can be chosen, with the box that chooses it. */
export const FilterRow = ({ text, box }: { text: string; box: ReactNode }) => (
  <View style={styles.row}>
    <CustomText typography="Subtitle1T" color="BW-stone" style={styles.text}>
      {text}
    </CustomText>
    {box}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { flex: 1 },
});
