import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '#/ui/Card/Card';
import { Row } from '#/ui/Row/Row';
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
    <Row gap={12}>
      <Heading accessibilityRole="header" style={styles.title}>
        {title}
      </Heading>
      {action}
    </Row>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16 },
  title: { flex: 1 },
});
