import { setUserId } from './analytics';
import { setCustomerUserId } from './attribution';
import { captureException, setCrashUser } from './crashReporting';
import { changeUser } from './engagement';
import { identifyReplayUser, restartReplay } from './sessionReplay';
import { messaging } from './support';

const partners = [
  () => setUserId(''),
  () => setCrashUser(''),
  () => setCustomerUserId(''),
  () => changeUser(''),
  () => {
    identifyReplayUser('', {});
    restartReplay();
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
