import { StyleSheet, View } from 'react-native';

import type { DeviceContact } from '#/platform/contacts.types';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { initials } from '../../rules/transfer';

/** Stands for a contact's picture. */
export const Initials = ({ contact, size }: { contact: DeviceContact; size: number }) => (
  <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
    <CustomText typography="Headline2" weight="bold" color="brand-red">
      {initials(contact)}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['red-firetruck'],
  },
});
