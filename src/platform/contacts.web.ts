/*
 * Answers questions about contacts from a fixed list. The permission is authorized unless a test
 * feeds another, and asking for it is the same as reading it. The list doesn't depend on that
 * answer.
 */
import { ContactPermission, type DeviceContact } from './contacts.types';
import { fed } from './feed';

/** The browser has no address book: these people stand for one. */
const people: DeviceContact[] = [
  contact('Mila', 'Weber', '+49 151 23456789'),
  contact('Ekin', 'Şahin', '(0555) 444 55 66'),
  contact('Alican', 'Kaya', '+90 555 000 00 99'),
  contact('Nil', 'Aydın'),
  contact('', 'Tesisatçı', '0312 000 00 11'),
];

/**
 * A function declaration, because the list above calls it while the module loads. Without numbers,
 * phoneNumbers is an empty list.
 */
function contact(givenName: string, familyName: string, ...numbers: string[]): DeviceContact {
  return { givenName, familyName, phoneNumbers: numbers.map((number) => ({ number })) };
}

export const readContactPermission = async (): Promise<ContactPermission> =>
  (fed('contactPermission') as ContactPermission | undefined) ?? ContactPermission.authorized;

export const requestContactPermission = readContactPermission;

export const readContacts = async (): Promise<DeviceContact[]> => people;
