import { type ReactNode, useState } from 'react';
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';

import { rootReducer, type RootState } from '@/core/store/rootReducer';

function Held({ actions, children }: { actions: UnknownAction[]; children: ReactNode }) {
  const [store] = useState(() => {
    const held = actions.reduce<RootState | undefined>(rootReducer, undefined);
    return configureStore({ reducer: () => held });
  });
  return <Provider store={store}>{children}</Provider>;
}

/**
 * For stories of widgets that read the app's state: they find the one that `actions` lead to, whoever is signed in.
 * It never changes, and what the widget asks for isn't sent.
 */
export const withState = (actions: UnknownAction[], story: ReactNode) => (
  <Held actions={actions}>{story}</Held>
);
