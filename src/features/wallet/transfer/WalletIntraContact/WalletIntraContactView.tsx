import { StyleSheet, View } from 'react-native';

import { BottomBar } from '#/ui/BottomBar/BottomBar';
import { useTranslate } from '#/i18n/translate';
import { ContactPermission, type DeviceContact } from '#/platform/contacts.types';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Title } from '#/ui/Text/Text';

import { ContactList } from './ContactList';

interface WalletIntraContactViewProps {
  contactPermission: ContactPermission;
  contacts: DeviceContact[];
  handleContactPress: (contact: DeviceContact) => void;
  handleRequestContactPermission: () => void;
  handlePressManual: () => void;
}

export function WalletIntraContactView({
  contactPermission,
  contacts,
  handleContactPress,
  handleRequestContactPermission,
  handlePressManual,
}: WalletIntraContactViewProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      {contacts.length > 0 ? (
        <ContactList contacts={contacts} handleContactPress={handleContactPress} />
      ) : (
        <View style={styles.empty}>
          <Icon source="phone_empty" />
          <Title textAlign="center">{t('wallet.intra.noContact')}</Title>
          <Body textAlign="center">{t('wallet.intra.noContactDescription')}</Body>
        </View>
      )}
      <BottomBar>
        {contactPermission === ContactPermission.denied && (
          <Button
            size="large"
            color="primary"
            text={t('wallet.intra.addMyContact')}
            onPress={handleRequestContactPermission}
          />
        )}
        <Button
          size="large"
          color="primary"
          variant="outlined"
          text={t('wallet.intra.enterPhoneNumberManually')}
          onPress={handlePressManual}
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
});
