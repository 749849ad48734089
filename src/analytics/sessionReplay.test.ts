/*
 * Takes one Canadian shopper from refusing to agreeing and checks what reaches the mocked recorder
 * at each stage.
 */
import { identifyReplayUser, restartReplay } from '@/platform/sessionReplay';
import { injectStoreToAnalytics } from './events/consentGate';
import { MobileProductEvent } from './events/MobileProductEvent';
import { identifyFullStoryUser, initFullStory } from './sessionReplay';

jest.mock('@/platform/sessionReplay');

test('the recorder hears of a Canadian once they have agreed, and not before', async () => {
  const appState = { didSetUserCountryOnce: true, userCountry: 'CA' };
  const storeDirectorySlice = {
    remoteConfigsV2: { mobile_3786_di_ev_ca: true },
    remoteConfigsV2FetchingStatus: { mobile_3786_di_ev_ca: 'done' },
  };
  const choose = (all: boolean) =>
    injectStoreToAnalytics({
      getState: () => ({
        appState,
        storeDirectorySlice,
        menu: { cookieConsentRequestStatus: 'done', cookieConsent: { all } },
      }),
    });
  // Set up front, so that the missing identification after the refusal is due to the gate and not
  // to an absent user.
  MobileProductEvent.setUserID('chloe');

  choose(false);
  await identifyFullStoryUser('chloe');
  await initFullStory();
  expect(restartReplay).not.toHaveBeenCalled();
  expect(identifyReplayUser).not.toHaveBeenCalled();

  choose(true);
  // This call alone has to restart the recording and identify the shopper, since
  // identifyFullStoryUser isn't called again here.
  await initFullStory();
  expect(restartReplay).toHaveBeenCalledTimes(1);
  expect(identifyReplayUser).toHaveBeenCalledWith('chloe', expect.anything());
});
