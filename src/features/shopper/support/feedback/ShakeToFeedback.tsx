/*
 * Waits for a shake while the feature is on and the shopper is admitted, then fetches the sheet's
 * code and shows it. Whether it is shown is kept here; the sheet closes itself through the setter
 * it is given.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { onShake } from '@/platform/shake';
import { useShakeToFeedbackFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsAdmitted } from '@/core/store/splashReducer';
import type { ShakeToFeedbackModalProps } from './ShakeToFeedbackModal';

const loadSheet = () => import('./ShakeToFeedbackModal');

/** A shake of the phone brings up the feedback sheet, over whatever is on. */
export function ShakeToFeedback() {
  // Both hooks stand in an array so that both run on every render; with && the second would be
  // skipped whenever the first is false.
  const isOffered = [useShakeToFeedbackFeature(), useAppSelector(selectIsAdmitted)].every(Boolean);
  return isOffered ? <SheetOnShake /> : null;
}

function SheetOnShake() {
  const [loaded, setLoaded] = useState<{ ShakeToFeedbackModal: ComponentType<ShakeToFeedbackModalProps> }>();
  const [isShown, setShown] = useState(false);
  useEffect(
    () =>
      onShake(() => {
        setShown(true);
        // The whole module goes into the state, not the bare component, which React would call as
        // an updater function.
        loadSheet().then(setLoaded, captureException);
      }),
    [],
  );
  return loaded ? <loaded.ShakeToFeedbackModal visibility={isShown} setShowFeedbackModal={setShown} /> : null;
}
