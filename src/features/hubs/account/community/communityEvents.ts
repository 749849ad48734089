/*
 * Builds the analytics payloads for the profile's edit buttons; onProfile adds the page and tab
 * they share, so an entry gives only event and item.
 */
import { Events } from '@/analytics/catalogue/events';

const onProfile = (eventName: string, item: string) => ({
  eventName,
  item,
  current_page: 'Profile',
  current_tab: 'Account',
});

export const SOCIAL_EDIT_EVENTS = {
  PROFILE_PICTURE_EDIT: onProfile(Events.PROFILE_PICTURE_EDIT, 'profile_photo_edit_button'),
  DISPLAY_NAME_EDIT: onProfile(Events.DISPLAY_NAME_EDIT, 'display_name_edit_button'),
  USERNAME_EDIT: onProfile(Events.USERNAME_EDIT, 'username_edit_button'),
};
