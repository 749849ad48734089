import { createContext, type ReactElement, use, useState } from 'react';
import { View } from 'react-native';
import {
  BottomTabBar,
  type BottomTabBarProps,
  TabBarLayoutCallbackContext,
} from '@react-navigation/bottom-tabs';
import { getActiveRouteName } from '../routes/service';
import type { RouteName } from '../routes/types';

/** The shopper holds these out to a cashier: only what is to be scanned belongs there. */
const AT_THE_TILL: RouteName[] = ['ViewGiftCard', 'OrderPaymentDetails'];

/** Shows a note on top of the tab bar in place of any other, or takes it away if it is there. */
export const ToggleTabNoteContext = createContext<(note: ReactElement) => void>(() => undefined);

/** The tabs, and above them the note of one of them. It takes its room from the screen, and goes when the tab is changed. */
export function TabBar(props: BottomTabBarProps) {
  // By name: tabs that come with the flags move the others along.
  const tab = props.state.routes[props.state.index].name;
  const [shown, setShown] = useState<{ note: ReactElement; tab: string }>();
  if (shown && shown.tab !== tab) setShown(undefined);
  const tellSize = use(TabBarLayoutCallbackContext);
  const isAtTill = AT_THE_TILL.some((name) => name === getActiveRouteName(props.state));
  return (
    <ToggleTabNoteContext
      value={(note) => setShown((open) => (open?.note.type === note.type ? undefined : { note, tab }))}
    >
      {/* Messages and the keyboard's room go by the height of both. */}
      <View onLayout={({ nativeEvent }) => tellSize?.(nativeEvent.layout)}>
        <TabBarLayoutCallbackContext value={undefined}>
          {isAtTill ? null : shown?.note}
          <BottomTabBar {...props} />
        </TabBarLayoutCallbackContext>
      </View>
    </ToggleTabNoteContext>
  );
}
