import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '#/ui/Card/Card';
import { Heading } from '#/ui/Text/Text';

interface SectionProps {
  title: string;
  /** Stands at the right of the title. */
  action?: ReactNode;
  children: ReactNode;
}

/** One of the white blocks that the checkout consists of. */
export const Section = ({ title, action, children }: SectionProps) => (
  <Card style={styles.section}>
    <View style={styles.heading}>
      <Heading accessibilityRole="header" style={styles.title}>
        {title}
      </Heading>
      {action}
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
