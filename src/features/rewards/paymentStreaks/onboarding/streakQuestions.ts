import { showGroupsInHelpCenterZendesk } from '@/features/shopper/support/model/helpCenter';

/** The help centre's section about streaks. */
const QUESTIONS = 19732835543700;

export const showStreakQuestions = (profile: Parameters<typeof showGroupsInHelpCenterZendesk>[0]) =>
  showGroupsInHelpCenterZendesk(profile, [QUESTIONS]);
