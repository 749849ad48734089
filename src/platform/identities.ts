import { setCrashUser } from './crashReporting';

/** At sign-out no partner may take the next shopper for the last one. */
export function forgetShopper(): void {
  setCrashUser('');
}
