import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';

import { useOnMount } from '../hooks/useOnMount';
import { DURATION_SHORT } from '../snackBar/durations';
import { SnackBar } from '../snackBar/SnackBar';
import { resetToastMessage } from '../snackBar/snackBarSlice';
import { Spacing } from '../styles/spacing';

/**
 * Shows the app's toast inside a sheet or page, `bottom` points above its lower edge. Without `bottom` it takes room of
 * its own in a page's foot, and lies on nothing.
 */
export function ToastHost({ bottom }: { bottom?: number }) {
  const dispatch = useAppDispatch();
  // What was said before a sheet came up would lie on its buttons.
  useOnMount(() => dispatch(resetToastMessage()));
  const text = useAppSelector((state) => state.snackBarSlice.toastMessage);
  useEndWithHost(text);
  return (
    <SnackBar
      visible={text !== ''}
      text={text}
      onDismiss={() => dispatch(resetToastMessage())}
      wrapperStyle={bottom === undefined ? styles.inFoot : { bottom }}
    />
  );
}

/**
 * If the host unmounts while a toast shows, the toast's timer is lost. The text is then cleared from the
 * state here when its time is up, so that no other host shows it later.
 */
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

const styles = StyleSheet.create({ inFoot: { position: 'relative', marginVertical: -Spacing.EIGTH } });
