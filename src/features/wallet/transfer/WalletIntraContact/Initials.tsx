import { StyleSheet, View } from 'react-native';

import type { DeviceContact } from '#/platform/contacts.types';
import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { initials } from '../../rules/transfer';

/** Stands for a contact's picture. */
export const Initials = ({ contact, size }: { contact: DeviceContact; size: number }) => (
  <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
    <Heading color="brand-red">{initials(contact)}</Heading>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['red-firetruck'],
  },
});
