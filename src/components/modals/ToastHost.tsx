import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';

import { DURATION_SHORT } from '../snackBar/durations';
import { SnackBar } from '../snackBar/SnackBar';
import { resetToastMessage } from '../snackBar/snackBarSlice';

/** Shows the app's toast inside a sheet or page, `bottom` points above its lower edge. */
export function ToastHost({ bottom }: { bottom: number }) {
  const dispatch = useAppDispatch();
  const text = useAppSelector((state) => state.snackBarSlice.toastMessage);
  useEndWithHost(text);
  return (
    <SnackBar
      visible={text !== ''}
      text={text}
      onDismiss={() => dispatch(resetToastMessage())}
      wrapperStyle={{ bottom }}
    />
  );
}

/** Who goes while it shows a message takes the message's timer along: the next sheet mustn't show it minutes later. */
function useEndWithHost(text: string): void {
  const store = useStore<RootState>();
  useEffect(() => {
    if (!text) return undefined;
    const end = Date.now() + DURATION_SHORT;
    const isStillOn = () => store.getState().snackBarSlice.toastMessage === text;
    return () => {
      if (isStillOn()) setTimeout(() => isStillOn() && store.dispatch(resetToastMessage()), end - Date.now());
    };
  }, [store, text]);
}
