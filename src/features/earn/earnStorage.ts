import { storedFlag } from '@/core/storage/storedText';

/** Marks the slide that carries the games partner's terms. Their acceptance is `getAdjoeTosSeen`. */
export const ADJOE_TOS = 'adjoe_tos';

export const [wasEarnIntroShown, setEarnIntroShown] = storedFlag('earn_and_save_intro_shown_v2', 'phone');
export const [wasAdjoeIntroShown, setAdjoeIntroShown] = storedFlag(
  'earn_and_save_intro_shown_adjoe_update',
  'phone',
);
