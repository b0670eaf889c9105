import { createContext, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors } from '../theme/colors';

type CardProps = Pick<ViewProps, 'style' | 'children'>;

/** True around cards whose turn to be drawn has yet to come. Their owners ask for what is in them all the same. */
export const IsHeldBack = createContext(false);

/** The white block in which home widgets and the sections of details sit. */
export const Card = ({ style, children }: CardProps) =>
  useContext(IsHeldBack) ? null : <View style={[styles.card, style]}>{children}</View>;

const styles = StyleSheet.create({
  card: { backgroundColor: colors['BW-white'], paddingVertical: 16 },
});
