/** Runs in the page before the app does: a phone on which the shop has asked all that it asks only once. */
export function markPromptsSeen(): void {
  // Pages of other origins, and empty ones, have no storage of ours.
  if (location.protocol !== 'http:' || window !== window.top) return;
  const prompts = [
    'notification_modal_shown',
    'seen_backfill_ssn_modal',
    'cashback_intro_seen',
    'intro_guide_shown',
  ];
  const flags = ['earn_and_save_intro_shown_v2', 'earn_and_save_intro_shown_adjoe_update'];
  for (const key of flags) localStorage.setItem(key, 'true');
  for (const key of prompts) localStorage.setItem(key, 'yes');
}
