import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Badge } from '#/ui/Badge/Badge';

import type { OfferBadge } from '../rules/offerBadges';

interface OfferBadgesProps {
  badges: OfferBadge[];
  children?: ReactNode;
}

/** What marks an offer, side by side. */
export const OfferBadges = ({ badges, children }: OfferBadgesProps) =>
  (badges.length > 0 || !!children) && (
    <View style={styles.row}>
      {badges.map(({ label, variant }) => (
        <Badge key={label} label={label} variant={variant} />
      ))}
      {children}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
