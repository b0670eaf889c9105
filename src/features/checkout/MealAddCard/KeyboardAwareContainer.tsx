import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';

/** What a meal card's provider asks for, below its mark. All of it, buttons too, moves out of the keyboard's way. */
export const KeyboardAwareContainer = ({
  icon,
  children,
}: PropsWithChildren<{ icon: IconName }>) => (
  <KeyboardPage contentStyle={styles.content}>
    <FoodHeaderIcon icons={icon} />
    <View style={styles.box}>{children}</View>
  </KeyboardPage>
);

const FoodHeaderIcon = ({ icons }: { icons: IconName }) => (
  <View style={[styles.box, styles.mark]}>
    <Icon source={icons} />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  box: { ...frame, gap: 16, padding: 16, borderColor: colors['BW-disable'] },
  mark: { alignItems: 'center', justifyContent: 'center', minHeight: 96 },
});
