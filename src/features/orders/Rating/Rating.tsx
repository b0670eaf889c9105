import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface RatingProps {
  /** What is rated, for people who don't see it. */
  label: string;
  activeIcon?: IconName;
  passiveIcon?: IconName;
  defaultRating?: number;
  /** Receives 1 to 5. A rating that was given can be changed, but not taken back. */
  onChangeRating?: (rating: number) => void;
  disabled?: boolean;
}

const STARS = [1, 2, 3, 4, 5];

/** Five stars in a row. */
export function Rating({
  label,
  activeIcon = 'star_filled',
  passiveIcon = 'star',
  defaultRating = 0,
  onChangeRating,
  disabled = false,
}: RatingProps) {
  const [rating, setRating] = useState(defaultRating);

  const stars = STARS.map((star) => {
    const isActive = star <= rating;
    const icon = (
      <Icon
        source={isActive ? activeIcon : passiveIcon}
        color={isActive ? 'orange-3star' : 'BW-disable'}
        containerStyle={isActive && styles.glow}
      />
    );
    if (disabled) return <View key={star}>{icon}</View>;
    return (
      <Touchable
        key={star}
        accessibilityRole="radio"
        accessibilityLabel={`${label} ${star}`}
        aria-checked={star === rating}
        onPress={() => {
          setRating(star);
          onChangeRating?.(star);
        }}
      >
        {icon}
      </Touchable>
    );
  });

  if (!disabled) {
    return (
      <View role="radiogroup" aria-label={label} style={styles.row}>
        {stars}
      </View>
    );
  }
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${label} ${rating}/${STARS.length}`}
      style={styles.row}
    >
      {stars}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  glow: {
    // Browsers throw the shadow of the box.
    borderRadius: 12,
    shadowColor: colors['orange-3star'],
    shadowOffset: { width: -2, height: 3 },
    shadowOpacity: 0.5,
    shadowRadius: 7,
    elevation: 4,
  },
});
