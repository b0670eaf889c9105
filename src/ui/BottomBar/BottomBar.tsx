import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, type ButtonProps } from '../Button/Button';
import { colors } from '../theme/colors';

export interface MainButtonProps extends ButtonProps {
  /** The other way on, below it and less striking. */
  second?: ButtonProps;
}

/** What a page is for, at its lower edge. */
export const MainButton = ({ second, ...button }: MainButtonProps) => (
  <BottomBar>
    <Button size="large" {...button} />
    {second && <Button size="large" variant="outlined" color={button.color} {...second} />}
  </BottomBar>
);

/** Stays in sight beneath what scrolls. */
export function BottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // Tabs keep clear of the phone's home bar themselves.
  const isAboveTabs = useContext(BottomTabBarHeightContext) !== undefined;
  return (
    <View style={[styles.bar, { paddingBottom: 16 + (isAboveTabs ? 0 : bottom) }]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
  },
});
