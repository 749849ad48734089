import type { DeviceContact } from '@/platform/contacts';

export const digitsOf = (text: string) => text.replace(/\D/g, '');

export const fullNameOf = ({ givenName, familyName }: DeviceContact) => `${givenName} ${familyName}`.trim();

export const initialsOf = ({ givenName, familyName }: DeviceContact) =>
  `${givenName.charAt(0)}${familyName.charAt(0)}`.trim();

const matches = (contact: DeviceContact, digits: string, search: string) => {
  const wanted = search.toLowerCase();
  return digits.includes(wanted) || fullNameOf(contact).toLowerCase().includes(wanted);
};

/** Whoever can get a text message, by name. A search finds names and the digits of the first number. */
export function invitable(contacts: DeviceContact[], search: string): DeviceContact[] {
  const keyOf = ({ givenName, familyName }: DeviceContact) => givenName + familyName;
  return contacts
    .filter((contact) => {
      const [first] = contact.phoneNumbers;
      return first && matches(contact, digitsOf(first.number), search);
    })
    .sort((one, other) => keyOf(one).localeCompare(keyOf(other)));
}

/** In the order of the address book. A search finds only those with a number, by any of their digits or by name. */
export function searchContacts(contacts: DeviceContact[], search: string): DeviceContact[] {
  if (!search) return contacts;
  return contacts.filter((contact) => {
    const digits = digitsOf(contact.phoneNumbers.map(({ number }) => number).join(' '));
    return contact.phoneNumbers.length > 0 && matches(contact, digits, search);
  });
}

/** Android takes the text after a question mark, all others after an ampersand. */
export const textMessageLink = (number: string, text: string, isAndroid: boolean) =>
  `sms:${digitsOf(number)}${isAndroid ? '?' : '&'}body=${encodeURIComponent(text)}`;

/** Whether white can't be read on a colour such as "#7EB35A". */
export function isPale(color: string): boolean {
  const [red, green, blue] = [1, 3, 5].map((at) => (parseInt(color.slice(at, at + 2), 16) / 255) ** 2);
  return 0.21 * red + 0.72 * green + 0.07 * blue > 0.19;
}
