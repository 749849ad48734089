/*
 * Stacks three layers, and their order matters: the shade at the back, the moving content over it,
 * and the shield last, so that for its short life it covers both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Entrance } from './Entrance';
import { EntranceShield } from './EntranceShield';
import { dialogColors } from './styles';

export type DialogStageProps = {
  position: 'center' | 'bottom';
  /**
   * Without it the shade still claims the press, so a press beside the dialog does nothing and
   * reaches nothing below.
   */
  onPressBeside?: () => void;
  children: ReactNode;
};

/** The shade over the app and the dialog's place on it. */
export function DialogStage({ position, onPressBeside, children }: DialogStageProps) {
  return (
    <View style={styles.stage}>
      {/* Not a button: it must not take the focus. */}
      <View
        testID="dialog-shade"
        style={styles.shade}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onPressBeside}
      />
      <Entrance
        from={position === 'center' ? 'scale' : 60}
        style={position === 'center' ? styles.center : styles.bottom}
      >
        {children}
      </Entrance>
      <EntranceShield />
    </View>
  );
}

/**
 * The content's box spans the full width; `box-none` lets presses beside the card fall through to
 * the shade. The automatic margins take up the free height and so centre the box or push it down.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center' },
  shade: { position: 'absolute', inset: 0, backgroundColor: dialogColors.shade },
  center: { marginVertical: 'auto', width: '100%', alignItems: 'center', pointerEvents: 'box-none' },
  bottom: { marginTop: 'auto', width: '100%', alignItems: 'center', pointerEvents: 'box-none' },
});
