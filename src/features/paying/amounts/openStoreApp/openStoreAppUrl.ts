/*
 * Opens the first usable address of a store, and shows an alert naming the store and its website
 * if that fails.
 */
import { captureException } from '@/platform/crashReporting';
import { showAlert } from '@/platform/dialogs';
import { canOpenURL, openURL } from '@/platform/linking';
import type { Store } from '@/features/stores/storeDirectory/model/types';

type Addresses = {
  store?: Pick<Store, 'name' | 'website' | 'affiliate_link'>;
  storeProductUrl?: string;
  ampUrl?: string;
  affiliateLink?: string;
};

/** The phone chooses which app takes the address. Only web addresses are handed over: they come from outside. */
export async function openStoreAppUrl({
  store,
  storeProductUrl,
  ampUrl,
  affiliateLink,
}: Addresses): Promise<void> {
  // `||` also skips empty strings, where `??` would stop at one.
  const address = storeProductUrl || ampUrl || affiliateLink || store?.affiliate_link || store?.website || '';
  try {
    // The `await` in the return matters: without it a rejected `openURL` would escape the catch,
    // and the shopper would not see the alert.
    if (/^https?:\/\//i.test(address) && (await canOpenURL(address))) return await openURL(address);
  } catch (error) {
    // Reports the error and goes on to the alert below.
    captureException(error);
  }
  const { name = '', website = '' } = store ?? {};
  showAlert('Error', `Unable to open ${name} app. Please install the ${name} app or visit ${website}`, [
    { text: 'OK' },
  ]);
}
