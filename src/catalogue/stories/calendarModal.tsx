/*
 * Opens CalendarModal from a button, with a fixed starting date.
 */
import { CalendarModal } from '@/components/calendar/CalendarModal';

import { Reopenable } from '../Reopenable';
import type { StoryGroup } from '../storyTypes';

export const calendarModalStories: StoryGroup = {
  title: 'Modal Components - Calendar Modal',
  stories: [
    {
      name: 'Calendar',
      // Backdrop, cancel and save all get the same close callback, so saving stores nothing here
      // and the next opening is given the fixed date again.
      render: () => (
        <Reopenable
          button="Show Calendar"
          dialog={(close) => (
            <CalendarModal
              selectedDate="2022-04-27"
              onBackdropPress={close}
              onCancelPress={close}
              onSavePress={close}
            />
          )}
        />
      ),
    },
  ],
};
