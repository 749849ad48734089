import { createElement } from 'react';
import { registerRootComponent } from 'expo';
import { captureException } from '@/platform/crashReporting';
import { finishGoogleSignIn, isGoogleAnswer } from '@/platform/googleSignIn';
import { followOtherTabs } from '@/platform/otherTabs';
import { openFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { Entrance } from './frontDoor/Entrance';
import { countryOfFrontDoor } from './frontDoor/countryOfFrontDoor';
import { runLaterScript, runSharedScript } from './frontDoor/sharedScripts';
import { prepare } from './prepare';

async function answerWaitingWindow(): Promise<boolean> {
  if (!isGoogleAnswer()) return false;
  await runSharedScript();
  await runLaterScript();
  return finishGoogleSignIn();
}

/** A browser has to fetch the app first: whoever starts on the first screen gets that screen beforehand. */
export async function registerApp(): Promise<void> {
  if (await answerWaitingWindow().catch(captureException)) return;
  // Imports run where they are first used (`inlineRequires` in metro.config.js). Naming this one here runs
  // `expo`, which installs the loader that every `import()` needs. The first of them, for the language, comes
  // with `countryOfFrontDoor`.
  const register = registerRootComponent;
  followOtherTabs();
  prepare();
  countryOfFrontDoor(window.location)
    .catch((error) => {
      captureException(error);
      return undefined;
    })
    .then((country) => {
      if (country) openFrontDoor();
      register(() => createElement(Entrance, { country }));
    });
}
