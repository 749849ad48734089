/*
 * Gives the browser a small set of made-up people in the same shape as the phone's address book,
 * so callers read both alike.
 */
import type { DeviceContact } from './contacts';
import { isDemo } from './standIn';

type Sample = [givenName: string, familyName: string, numbers: string[], email?: string];

/**
 * Several ways of writing a number occur, and some people lack a name part, a number or an e-mail
 * address.
 */
const samples: Sample[] = [
  ['Maya', 'Torres', ['(415) 555-0117'], 'maya@example.com'],
  ['Theo', 'Lind', ['+1 (628) 555-0164', '415-555-0190'], 'theo.lind@example.com'],
  ['Grandma', '', ['510 555 0129']],
  ['Inès', 'Gagnon', ['+1 514-555-0146'], 'ines@example.com'],
  ['Omar', 'Haddad', ['(212) 555-0181']],
  ['Priya', 'Nair', ['6465550173'], 'priya@example.com'],
  ['', 'Okafor', ['+1 (312) 555-0108']],
  ['Book club', '', [], 'books@example.com'],
];

/** A browser has no address book. Outside production a made-up one shows the lists. */
export async function getAllContacts(): Promise<DeviceContact[]> {
  if (!isDemo()) return [];
  // Ids are positions counted from 1: Maya gets "1".
  return samples.map(([givenName, familyName, numbers, email], index) => ({
    recordID: String(index + 1),
    givenName,
    familyName,
    phoneNumbers: numbers.map((number) => ({ number })),
    emailAddresses: email ? [{ email }] : [],
  }));
}
