/*
 * Reads the phone's contacts for a screen, asking for permission first where needed. `useContacts`
 * runs `readContacts` in an effect once `isWanted` is true, and turns its single answer, a list or
 * 'denied', into the three values that screens use. The answer lives in component state, so it
 * goes when the screen does.
 */
import { useEffect, useState } from 'react';
import { type DeviceContact, getAllContacts } from '@/platform/contacts';
import { captureException } from '@/platform/crashReporting';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

const rationale = () => ({
  title: i18n.t('contacts'),
  message: i18n.t('alert.allowAccessContacts'),
  accept: i18n.t('accept'),
  deny: i18n.t('deny'),
});

/** Nobody where the phone can't tell. */
async function readContacts(isLogged: boolean): Promise<DeviceContact[] | 'denied'> {
  const standing = await checkPermission('contacts');
  // Only 'denied' leads to a prompt. A 'blocked' standing skips it and ends as 'denied' below.
  const answer = standing === 'denied' ? await requestPermission('contacts', rationale()) : standing;
  if (answer === 'denied' || answer === 'blocked') return 'denied';
  if (answer === 'unavailable') return [];
  if (isLogged) GAEventCatalog.UserReferral.AllowedContacts();
  const contacts = await getAllContacts();
  if (isLogged) GAEventCatalog.UserReferral.ContactsShown();
  return contacts;
}

type Options = { isWanted?: boolean; isLogged?: boolean };

/** Asks for the phone's contacts. They stay in the screen: nothing sends or stores them. */
export function useContacts({ isWanted = true, isLogged = false }: Options = {}) {
  const [answer, setAnswer] = useState<DeviceContact[] | 'denied'>();
  useEffect(() => {
    if (!isWanted) return undefined;
    // Keeps a late answer from being set after the screen has gone or the options have changed.
    let isShown = true;
    readContacts(isLogged)
      .catch((error: unknown): DeviceContact[] => {
        // Caught before `then`, so a failed read still ends the asking, with an empty list.
        captureException(error);
        return [];
      })
      .then((found) => isShown && setAnswer(found));
    return () => {
      isShown = false;
    };
  }, [isLogged, isWanted]);
  const isDenied = answer === 'denied';
  // An empty list is truthy, so `[]` ends the asking as well; only `undefined` means no answer
  // yet.
  return { contacts: (!isDenied && answer) || [], isAsking: !answer, isDenied };
}
