import { createContext, type ReactElement, useState } from 'react';
import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';

/** Shows a note on top of the tab bar in place of any other, or takes it away if it is there. */
export const ToggleTabNoteContext = createContext<(note: ReactElement) => void>(() => undefined);

/** The tabs, and above them the note of one of them. It takes its room from the screen, and goes when the tab is changed. */
export function TabBar(props: BottomTabBarProps) {
  // By name: tabs that come with the flags move the others along.
  const tab = props.state.routes[props.state.index].name;
  const [shown, setShown] = useState<{ note: ReactElement; tab: string }>();
  if (shown && shown.tab !== tab) setShown(undefined);
  return (
    <ToggleTabNoteContext
      value={(note) => setShown((open) => (open?.note.type === note.type ? undefined : { note, tab }))}
    >
      {shown?.note}
      <BottomTabBar {...props} />
    </ToggleTabNoteContext>
  );
}
