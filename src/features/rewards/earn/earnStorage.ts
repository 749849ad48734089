import { storedFlag } from '@/core/storage/storedText';

export const [wasEarnIntroShown, setEarnIntroShown] = storedFlag('earn_and_save_intro_shown_v2', 'phone');
/** Each shopper is asked for the games partner's terms, also where somebody else has seen the rest. */
export const [wasAdjoeIntroShown, setAdjoeIntroShown] = storedFlag('earn_and_save_intro_shown_adjoe_update');
