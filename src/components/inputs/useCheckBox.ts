import { useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { captureException } from '@/platform/crashReporting';

export type CheckBoxState = {
  /** Where the box starts. Later changes don't reset it. */
  initialValue?: boolean;
  /** Shown in place of the box's own value. */
  value?: boolean;
  /** Hears of the first value once, and of every press. */
  onChange?: (isChecked: boolean) => void;
  /** A press only reports; the box changes when `value` does. */
  immediateUpdateOnValueChange?: boolean;
  isIndeterminate?: boolean;
};

/** Value and press of a check box. */
export function useCheckBox({
  initialValue,
  value,
  onChange,
  immediateUpdateOnValueChange = false,
  isIndeterminate = false,
}: CheckBoxState) {
  const [held, setHeld] = useState(initialValue ?? value ?? false);
  const isChecked = (isIndeterminate ? undefined : value) ?? held;

  // Forms take their field's first value from here; a form that fails over it must not take the screen along.
  const reportFirst = useEffectEvent(() => {
    try {
      onChange?.(held);
    } catch (error) {
      captureException(error);
    }
  });
  useEffect(() => reportFirst(), []);

  const toggle = () => {
    if (isIndeterminate) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // An indeterminate box doesn't read `value`: only its own can tell one press from the next.
    if (isIndeterminate || !immediateUpdateOnValueChange) setHeld(!isChecked);
    onChange?.(!isChecked);
  };
  return { isChecked, toggle };
}
