import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TopLayer } from '@/platform/dialogs/TopLayer';

type Hold = { milliseconds: number };

const shields = new Set<(hold: Hold) => void>();

/** The second press of a double one mustn't hit what a dialog or screen leaves behind, or what comes next. */
export function holdPresses(milliseconds: number): void {
  shields.forEach((shield) => shield({ milliseconds }));
}

/** Takes the presses of a moment, above every screen and dialog. Mounted once by the app root. */
export function PressShield() {
  const [hold, setHold] = useState<Hold>();
  useEffect(() => {
    shields.add(setHold);
    return () => void shields.delete(setHold);
  }, []);
  useEffect(() => {
    if (!hold) return undefined;
    const timer = setTimeout(() => setHold(undefined), hold.milliseconds);
    return () => clearTimeout(timer);
  }, [hold]);
  return <TopLayer isEmpty={!hold}>{hold && <View testID="press-shield" style={styles.shield} />}</TopLayer>;
}

const styles = StyleSheet.create({
  shield: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' },
});
