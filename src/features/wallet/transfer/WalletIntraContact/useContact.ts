import { useEffect, useEffectEvent, useState } from 'react';

import { translate } from '#/i18n/translate';
import { onReturnToApp } from '#/platform/appActivity';
import { readContactPermission, readContacts, requestContactPermission } from '#/platform/contacts';
import { ContactPermission, type DeviceContact } from '#/platform/contacts.types';
import { openAppSettings } from '#/platform/position';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';

import { fullName } from '../../rules/transfer';
import { contactConnectedEvent } from '../transferEvents';

/** The phone's contacts in the order of their names, as soon as the user lets the app see them. */
export function useContact(page: string) {
  const [contacts, setContacts] = useState<DeviceContact[]>([]);
  const [contactPermission, setContactPermission] = useState<ContactPermission>(
    ContactPermission.undefined,
  );

  const take = useEffectEvent(async (permission: ContactPermission) => {
    setContactPermission(permission);
    if (permission === ContactPermission.denied) explainDenial();
    if (permission !== ContactPermission.authorized) return;
    contactConnectedEvent({ page });
    setContacts(await behindVeil(readSorted));
  });
  const takeChanged = useEffectEvent((permission: ContactPermission) => {
    const wasDenied = contactPermission === ContactPermission.denied;
    if (wasDenied && permission !== contactPermission) void take(permission);
  });
  useEffect(() => {
    void requestContactPermission().then((permission) => take(permission));
    return onReturnToApp(
      () => void readContactPermission().then((permission) => takeChanged(permission)),
    );
  }, []);

  return { contacts, contactPermission };
}

/** Phones set the language's order up anew for each `localeCompare`, which takes seconds in a big address book. */
const { compare } = new Intl.Collator('tr');

const readSorted = (): Promise<DeviceContact[]> =>
  readContacts().then(
    (contacts) => contacts.sort((a, b) => compare(fullName(a), fullName(b))),
    () => [],
  );

const explainDenial = () =>
  Popup.ask({
    title: translate('wallet.intra.permissionDeniedTitle'),
    description: translate('wallet.intra.permissionDeniedDescription'),
    primaryButtonText: translate('wallet.intra.goToSettings'),
    onPressPrimaryButton: () => void openAppSettings(),
    secondaryButtonText: translate('common.close'),
  });
