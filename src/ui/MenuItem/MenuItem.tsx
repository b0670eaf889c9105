import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '../Icon/Icon';
import { type IconName, icons } from '../Icon/icons';
import { Picture } from '../Picture/Picture';
import { Row } from '../Row/Row';
import { CustomText } from '../Text/Text';
import { colors } from '../theme/colors';
import { frame } from '../theme/frame';
import { Touchable } from '../Touchable/Touchable';

interface MenuItemProps {
  title: string;
  /** The name of an icon, or the address of a picture. */
  iconName?: string;
  /** Stands after the title. */
  badge?: ReactNode;
  onPress: () => void;
}

/** A row that leads to another page. */
export const MenuItem = ({ title, iconName, badge, onPress }: MenuItemProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    {isIcon(iconName) ? (
      <Icon source={iconName} color="brand-red" size={styles.icon} />
    ) : (
      <Picture uri={iconName} style={styles.icon} />
    )}
    <Row gap={8} style={styles.title}>
      <CustomText
        typography="Headline2"
        weight="medium"
        color="BW-jet"
        numberOfLines={2}
        style={styles.text}
      >
        {title}
      </CustomText>
      {badge}
    </Row>
    <Icon source="alt_arrow_right_20" />
  </Touchable>
);

const isIcon = (name?: string): name is IconName => name !== undefined && name in icons;

const styles = StyleSheet.create({
  row: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors['BW-white'],
  },
  icon: { width: 24, height: 24 },
  title: { flex: 1 },
  text: { flexShrink: 1 },
});
