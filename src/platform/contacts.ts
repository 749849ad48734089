export type DeviceContact = {
  recordID: string;
  givenName: string;
  familyName: string;
  /** As the shopper wrote them. */
  phoneNumbers: { number: string }[];
  emailAddresses: { email: string }[];
};

/** Everybody in the phone's address book. The package comes with the first look at it. */
export async function getAllContacts(): Promise<DeviceContact[]> {
  const { Contact, ContactField } = await import('expo-contacts');
  const found = await Contact.getAllDetails([
    ContactField.GIVEN_NAME,
    ContactField.FAMILY_NAME,
    ContactField.PHONES,
    ContactField.EMAILS,
  ] as const);
  return found.map(({ id, givenName, familyName, phones, emails }) => ({
    recordID: id,
    givenName: givenName ?? '',
    familyName: familyName ?? '',
    phoneNumbers: phones.flatMap(({ number }) => (number ? [{ number }] : [])),
    emailAddresses: emails.flatMap(({ address }) => (address ? [{ email: address }] : [])),
  }));
}
