/*
 * Makes two stored flags, each a reader and a setter under its own key.
 */
import { storedFlag } from '@/core/storage/storedText';

export const [wasEarnIntroShown, setEarnIntroShown] = storedFlag('earn_and_save_intro_shown_v2', 'phone');
export const [wasAdjoeIntroShown, setAdjoeIntroShown] = storedFlag(
  'earn_and_save_intro_shown_adjoe_update',
  'phone',
);
