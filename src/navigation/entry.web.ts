import { createElement } from 'react';
import { registerRootComponent } from 'expo';
import { captureException } from '@/platform/crashReporting';
import { followOtherTabs } from '@/platform/otherTabs';
import { openFrontDoor } from '@/features/auth/landing/frontDoor';
import { Entrance } from './frontDoor/Entrance';
import { countryOfFrontDoor } from './frontDoor/countryOfFrontDoor';
import { prepare } from './prepare';

/** A browser has to fetch the app first: whoever starts on the first screen gets that screen beforehand. */
export function registerApp(): void {
  // An import is evaluated where it is first named: this one brings what the first `import()` needs, the language's.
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
