export type DeviceContact = {
  recordID: string;
  givenName: string;
  familyName: string;
  /** As the shopper wrote them. */
  phoneNumbers: { number: string }[];
  emailAddresses: { email: string }[];
};

/** Phones don't hand out their address book yet: `permissions.ts` says "unavailable", and there is nobody in it. */
export async function getAllContacts(): Promise<DeviceContact[]> {
  return [];
}
