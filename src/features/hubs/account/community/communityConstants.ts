/**
 * Names the states of the name sheet and the names it edits.
 */
export const MODAL_STATES = {
  EDITING: 'editing',
  CONFIRMING: 'confirming',
  SAVING: 'saving',
  SUCCESS: 'success',
} as const;

export type CommunityName = 'displayName' | 'username';
