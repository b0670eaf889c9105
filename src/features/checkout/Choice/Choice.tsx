import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Row } from '#/ui/Row/Row';
import { Caption, Label } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

export const ChoiceSizeEnum = { small: 'small', large: 'large' } as const;

interface ChoiceProps {
  /** The small one stands in the middle of its card. */
  size?: keyof typeof ChoiceSizeEnum;
  iconSource?: IconName;
  title: string;
  description?: string;
  selected?: boolean;
  children?: ReactNode;
  /** While the card is not selected. */
  editIconColor?: ColorName | null;
  editIconSource?: IconName;
  /** Without it there is no icon to edit with. */
  onPressEditIcon?: () => void;
  editIconLabel?: string;
  onPress?: () => void;
}

/** A card that stands for something chosen, with a way to change it. */
export function Choice({
  size = 'large',
  iconSource,
  title,
  description,
  selected = true,
  children,
  editIconColor = 'green-seafoam-type',
  editIconSource = 'edit',
  onPressEditIcon,
  editIconLabel,
  onPress,
}: ChoiceProps) {
  const content = (
    <View style={styles.content}>
      <Row gap={8} style={size === 'small' && styles.middle}>
        {iconSource && <Icon source={iconSource} color="BW-jet" />}
        <Label style={styles.title}>{title}</Label>
      </Row>
      {description ? <Caption>{description}</Caption> : null}
      {children}
    </View>
  );
  return (
    <Row gap={12} style={[styles.card, selected && styles.selected]}>
      {onPress ? (
        <Touchable onPress={onPress} accessibilityLabel={title} style={styles.content}>
          {content}
        </Touchable>
      ) : (
        content
      )}
      {onPressEditIcon && (
        <Icon
          source={editIconSource}
          color={selected ? 'green-seafoam-type' : (editIconColor ?? 'BW-stone')}
          onPress={onPressEditIcon}
          accessibilityLabel={editIconLabel}
          testID="edit-icon"
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { ...frame, padding: 12, backgroundColor: colors['BW-white'] },
  selected: {
    backgroundColor: colors['green-seafoam-light'],
    borderColor: colors['green-seafoam-type'],
  },
  content: { flex: 1, gap: 4 },
  middle: { justifyContent: 'center' },
  title: { flexShrink: 1 },
});
