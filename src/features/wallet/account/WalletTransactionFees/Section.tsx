import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface SectionProps extends PropsWithChildren {
  title: string;
  onPressInfo?: () => void;
}

export function Section({ title, onPressInfo, children }: SectionProps) {
  const translate = useTranslate();
  return (
    <View style={styles.section}>
      <Row gap={12}>
        <Heading style={styles.title}>{title}</Heading>
        {onPressInfo && (
          <Icon
            source="info_circle"
            color="brand-red"
            size={20}
            accessibilityLabel={`${title}, ${translate('common.detail')}`}
            onPress={onPressInfo}
          />
        )}
      </Row>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: colors['BW-white'] },
  title: { flex: 1 },
});
