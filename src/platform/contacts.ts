import {
  Fields,
  getContactsAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-contacts/legacy';

import { ContactPermission, type DeviceContact } from './contacts.types';

export const readContactPermission = async (): Promise<ContactPermission> =>
  permissionOf(await getPermissionsAsync());

/** Shows the system's question where it still may. */
export const requestContactPermission = async (): Promise<ContactPermission> =>
  permissionOf(await requestPermissionsAsync());

/** Everybody in the address book, or those whom the user has let the app see. */
export async function readContacts(): Promise<DeviceContact[]> {
  const { data } = await getContactsAsync({
    fields: [Fields.FirstName, Fields.LastName, Fields.PhoneNumbers],
  });
  return data.map(({ firstName = '', lastName = '', phoneNumbers = [] }) => ({
    givenName: firstName,
    familyName: lastName,
    phoneNumbers: phoneNumbers.map(({ number = '' }) => ({ number })),
  }));
}

function permissionOf({ granted, status }: { granted: boolean; status: string }) {
  if (granted) return ContactPermission.authorized;
  return status === 'denied' ? ContactPermission.denied : ContactPermission.undefined;
}
