import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { TopLayer } from '@/platform/dialogs/TopLayer';

import { usePinnedHeight } from '../page/lowerEdge';
import { Spacing } from '../styles/spacing';
import { SnackBar } from './SnackBar';
import { resetGlobalSnackBar } from './snackBarGlobalSlice';

/** Of a bar with two lines: above a tall sheet it still has to fit. */
const HEIGHT = 130;

/** The message bar over every screen and sheet: whoever dispatches `setGlobalSnackBar` shows one. Mounted once by the app root. */
export function SnackBarGlobal() {
  const dispatch = useAppDispatch();
  const { height: windowHeight } = useWindowDimensions();
  const bottom = Math.min(usePinnedHeight() + Spacing.SIXTEEN, windowHeight - HEIGHT);
  const { visible, props } = useAppSelector((state) => state.snackBarGlobalSlice);
  // Each message gets a bar of its own, and with it its full time, even when it says the same as the last.
  const [message, setMessage] = useState({ props, number: 0 });
  if (message.props !== props) setMessage({ props, number: message.number + 1 });

  return (
    <TopLayer isEmpty={!visible}>
      {visible && (
        <GestureHandlerRootView style={styles.layer}>
          <SnackBar
            key={message.number}
            visible
            text={props.text}
            action={props.action}
            lightMode={props.lightMode}
            duration={props.duration}
            fsClass={props.fsClass}
            wrapperStyle={[{ bottom }, props.wrapperStyle]}
            onDismiss={() => {
              dispatch(resetGlobalSnackBar());
              props.onDismiss?.();
            }}
          >
            {props.children}
          </SnackBar>
        </GestureHandlerRootView>
      )}
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flex: 0,
    zIndex: 1000,
    pointerEvents: 'box-none',
  },
});
