import { FlatList, StyleSheet, View } from 'react-native';

import type { DeviceContact } from '#/platform/contacts.types';
import { Body, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { firstNumber, fullName } from '../../rules/transfer';
import { Initials } from './Initials';

interface ContactListProps {
  contacts: DeviceContact[];
  handleContactPress: (contact: DeviceContact) => void;
}

export const ContactList = ({ contacts, handleContactPress }: ContactListProps) => (
  <FlatList
    data={contacts}
    keyExtractor={(contact, index) => `${index} ${fullName(contact)}`}
    renderItem={({ item }) => <ContactRow contact={item} onPress={handleContactPress} />}
    keyboardShouldPersistTaps="handled"
    style={styles.list}
  />
);

interface ContactRowProps {
  contact: DeviceContact;
  onPress: (contact: DeviceContact) => void;
}

const ContactRow = ({ contact, onPress }: ContactRowProps) => (
  <Touchable accessibilityRole="button" onPress={() => onPress(contact)} style={styles.row}>
    <Initials contact={contact} size={38} />
    <View style={styles.texts}>
      <Label>{fullName(contact)}</Label>
      <Body>{firstNumber(contact)}</Body>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  texts: { flex: 1, gap: 2 },
});
