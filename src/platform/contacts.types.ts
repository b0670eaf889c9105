/** Somebody in the phone's address book. */
export interface DeviceContact {
  givenName: string;
  familyName: string;
  /** As they are written there, with blanks, brackets and "+". */
  phoneNumbers: { number: string }[];
}

export const ContactPermission = {
  authorized: 'authorized',
  denied: 'denied',
  /** Nobody has decided yet. */
  undefined: 'undefined',
} as const;
export type ContactPermission = (typeof ContactPermission)[keyof typeof ContactPermission];
