import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { dismissKeyboard } from '@/platform/keyboard';

/** The way through a form's fields, for the arrows above the keyboard and for its return key. */
export function useFieldOrder<Field extends string>(
  order: Field[],
  /** Fields without a keyboard: moving there opens them. */
  openers: Partial<Record<Field, () => void>>,
) {
  const inputs = useRef(new Map<Field, TextInput>());
  const [current, setCurrent] = useState<Field>();

  const goTo = (field: Field) => {
    const open = openers[field];
    if (!open) {
      inputs.current.get(field)?.focus();
      return;
    }
    dismissKeyboard();
    open();
  };
  const neighbour = (field: Field, by: 1 | -1): Field | undefined => order[order.indexOf(field) + by];
  const move = (field: Field, by: 1 | -1) => {
    const next = neighbour(field, by);
    if (next) goTo(next);
  };

  return {
    current,
    /** For the text field itself. */
    register: (field: Field) => ({
      ref: (input: TextInput | null) => {
        if (input) inputs.current.set(field, input);
      },
      onFocus: () => setCurrent(field),
      onSubmitEditing: () => move(field, 1),
      returnKeyType: neighbour(field, 1) ? ('next' as const) : ('done' as const),
    }),
    hasPrevious: !!current && !!neighbour(current, -1),
    hasNext: !!current && !!neighbour(current, 1),
    move: (by: 1 | -1) => current && move(current, by),
  };
}
