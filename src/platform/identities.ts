import { setUserId } from './analytics';
import { setCustomerUserId } from './attribution';
import { captureException, setCrashUser } from './crashReporting';
import { changeUser } from './engagement';
import { EventClientBase } from './eventClient';
import { getCurrentSessionURL, identifyReplayUser, restartReplay } from './sessionReplay';
import { messaging } from './support';

const partners = [
  () => setUserId(''),
  () => EventClientBase.setUserID(''),
  () => setCrashUser(''),
  () => setCustomerUserId(''),
  () => changeUser(''),
  () => {
    identifyReplayUser('', {});
    // The next shopper gets a recording of their own, where there is one: it may be that nobody wants to be recorded.
    getCurrentSessionURL()
      .then((recording) => (recording ? restartReplay() : undefined))
      .catch(captureException);
  },
  () => messaging.logout(),
];

/** At sign-out no partner may take the next shopper for the last one. One that fails doesn't keep the others from it. */
export function forgetShopper(): void {
  partners.forEach((forget) => {
    try {
      forget();
    } catch (error) {
      captureException(error);
    }
  });
}
