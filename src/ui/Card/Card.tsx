import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors } from '../theme/colors';

type CardProps = Pick<ViewProps, 'style' | 'children'>;

/** The white block in which home widgets and the sections of details sit. */
export const Card = ({ style, children }: CardProps) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors['BW-white'], paddingVertical: 16 },
});
