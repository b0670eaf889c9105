import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { Row } from '../Row/Row';
import { CustomText, Heading } from '../Text/Text';
import type { ColorName } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';

export interface CarouselHeaderProps {
  title?: string;
  /** Without it there is no link. */
  onAllPress?: () => void;
  /** In place of "all". */
  allText?: string;
  /** Of the link, in place of the channel's. */
  allColor?: ColorName;
}

/** What a block shows, and the way to all of it. */
export function CarouselHeader({ title, onAllPress, allText, allColor }: CarouselHeaderProps) {
  const { themeColor } = useTheme();
  const translate = useTranslate();
  return (
    <Row gap={16} style={styles.header}>
      <Heading accessibilityRole="header" style={styles.title}>
        {title}
      </Heading>
      {onAllPress && (
        <CustomText typography="Subtitle1" color={allColor ?? themeColor} onPress={onAllPress}>
          {allText ?? translate('common.all')}
        </CustomText>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'space-between', paddingHorizontal: 16, marginBottom: 16 },
  title: { flexShrink: 1 },
});
