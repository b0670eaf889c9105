import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Caption, Label } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';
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
      <View style={[styles.heading, size === 'small' && styles.middle]}>
        {iconSource && <Icon source={iconSource} color="BW-jet" />}
        <Label style={styles.title}>{title}</Label>
      </View>
      {description ? <Caption>{description}</Caption> : null}
      {children}
    </View>
  );
  return (
    <View style={[styles.card, selected ? styles.selected : styles.plain]}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  selected: {
    backgroundColor: colors['green-seafoam-light'],
    borderColor: colors['green-seafoam-type'],
  },
  plain: { backgroundColor: colors['BW-white'], borderColor: colors['BW-lilia'] },
  content: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  middle: { justifyContent: 'center' },
  title: { flexShrink: 1 },
});
