/*
 * Brings a test to a gift-card purchase, then plays the checkout page's part in it. `startAtStore`
 * returns the signed-in app with a merchant, and `checkoutPageOf` takes that app once a web view
 * is drawn. Messages go straight into the view's `onMessage`, while a payment is a real call to
 * the test's back end, so either can happen without the other.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { WebView } from '@/platform/webView';
import { answerOf, inField, list } from '@/core/http/answer';
import { post } from '@/core/http/client';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getGiftCardStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getRemoteConfigV2Request } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { convertStoreToGiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { phones, startTestStore, type TestStore, waitForState } from './testStore';

export const patiently = { timeout: 15_000 };

/** Ava, with her profile and flags, and the gift-card store of that name. */
export async function startAtStore(name: string, options: Parameters<typeof startTestStore>[0] = {}) {
  const app = await startTestStore({ giftCardAfterMs: 0, ...options });
  await app.signIn(phones.ava);
  app.store.dispatch(loadInitialDataRequest());
  app.store.dispatch(getProfile());
  app.store.dispatch(
    getRemoteConfigV2Request({ featureFlags: [{ type: 'general', name: 'prodmarket_1188_g_c_rd' }] }),
  );
  // `in` also accepts a flag whose value is false: what counts is that its answer has arrived.
  await waitForState(
    app,
    (state) =>
      !!state.profileManagement.profile &&
      !!state.storeDirectory.remoteConfig &&
      'prodmarket_1188_g_c_rd' in (state.storeDirectorySlice.remoteConfigsV2 ?? {}),
  );
  const store = (await getGiftCardStores(false)).find((one) => one.name === name)!;
  return { app, merchant: convertStoreToGiftCardMerchant(store) };
}

/** The checkout page that is on screen: `pay` does what its button does, and `say` posts a message. */
export async function checkoutPageOf(app: TestStore) {
  // This throws while no web view is drawn, which keeps `waitFor` trying. Reading the props anew
  // on each call gets the handlers of the latest render.
  const page = () => screen.UNSAFE_getByType(WebView).props;
  await waitFor(page, patiently);
  const address = app.store.getState().giftCard.checkoutUrl!;
  const say = (text: string, url = address) => act(() => page().onMessage(text, { url }));
  const begin = () => say('checkout_purchase_in_progress');
  function charge() {
    // An address with `checkout=ab-12&x=1` gives `ab-12`.
    const [, uuid] = address.match(/checkout=([\w-]+)/)!;
    return answerOf(post(`/pages/checkout/${uuid}/pay`), inField('messages', list<string>));
  }
  return {
    say,
    begin,
    /** It is paid, and nobody says so. */
    charge,
    /** It is paid, and the page doesn't hear of it, or dies. */
    async payUnheard(dies = false) {
      begin();
      await charge();
      if (dies) act(() => page().onError());
      else say('checkout_process_failed');
    },
    // The back end's answer decides which messages the page posts, and in what order.
    async pay() {
      begin();
      const messages = await charge();
      messages.forEach((text) => say(text));
      return messages;
    },
  };
}
