/*
 * Draws a titled list of choices for a bottom sheet. ActionList turns each WalletAction into an
 * ActionItem, whose press runs the action and then closes the sheet, so the callers needn't hide
 * it themselves.
 */
import { StyleSheet, View } from 'react-native';

import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Heading, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

export interface WalletAction {
  icon: IconName;
  /**
   * Also serves as the React key in ActionList, so two actions of one list must not share a title.
   */
  title: string;
  onPress: () => void;
}

/** One of the choices of a wallet's sheet, which goes away with it. */
export const ActionItem = ({ icon, title, onPress }: WalletAction) => (
  <Touchable
    onPress={() => {
      // The action runs before the sheet is hidden. An action that opened another bottom sheet
      // here would be followed at once by this hide.
      onPress();
      CustomBottomSheet.hide();
    }}
    hitSlop={0}
    style={styles.row}
  >
    <Icon source={icon} color="brand-red" size={24} />
    <Label style={styles.title}>{title}</Label>
    <Icon source="alt_arrow_right" color="BW-jet" />
  </Touchable>
);

interface ActionListProps {
  title: string;
  actions: WalletAction[];
}

export const ActionList = ({ title, actions }: ActionListProps) => (
  <View style={styles.list}>
    <Heading>{title}</Heading>
    {actions.map((action) => (
      <ActionItem key={action.title} {...action} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    ...frame,
    backgroundColor: colors['BW-white'],
  },
  title: { flex: 1 },
});
