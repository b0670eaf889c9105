import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { ContactPermission } from '#/platform/contacts.types';
import { openAppSettings } from '#/platform/position';
import { useHeader } from '#/ui/Header/useHeader';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { searchContacts } from '../../rules/transfer';
import {
  addContactClickEvent,
  addPhoneManuallyEvent,
  contactClickEvent,
  contactListViewEvent,
  contactSearchEvent,
} from '../transferEvents';
import { useContact } from './useContact';
import { WalletIntraContactView } from './WalletIntraContactView';

const page = 'WalletIntraContact';

/** Who is to get money: somebody from the phone's contacts, or a number to be typed. */
export function WalletIntraContactScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletIntraContact'>();
  const { contacts, contactPermission } = useContact(page);
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState('');
  const shown = searchContacts(contacts, text);

  useHeader({
    isSearchInput: isSearching,
    searchInputPlaceholder: t('wallet.intra.searchContact'),
    onSearch: (wanted) => {
      contactSearchEvent({ page });
      setText(wanted);
    },
    actions: [
      {
        source: 'search',
        accessibilityLabel: t('wallet.intra.searchContact'),
        onPress: () => setIsSearching(true),
      },
    ],
  });

  const access = {
    page,
    userHasContact: contacts.length > 0,
    contactsConnected: contactPermission === ContactPermission.authorized,
  };
  useOnOpen(() => contactListViewEvent(access));

  return (
    <WalletIntraContactView
      contactPermission={contactPermission}
      contacts={shown}
      handleContactPress={(selectedContact) => {
        contactClickEvent({ page, clickedBySearch: shown.length !== contacts.length });
        navigation.navigate('WalletIntraMoney', { selectedContact });
      }}
      handleRequestContactPermission={() => {
        addContactClickEvent({ page });
        void openAppSettings();
      }}
      handlePressManual={() => {
        addPhoneManuallyEvent(access);
        navigation.navigate('WalletIntraMoney', {});
      }}
    />
  );
}
