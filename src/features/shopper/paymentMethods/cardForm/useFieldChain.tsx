import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { FieldArrows } from './FieldArrows';

/** Leads from one text field of a form to the next: by the return key, and by arrows above keyboards without one. */
export function useFieldChain(count: number) {
  const fields = useRef<(TextInput | null)[]>([]);
  const focus = (index: number) => fields.current[index]?.focus();
  return {
    focus,
    /** Props of the field at this place. */
    linkOf: (index: number) => ({
      ref: (field: TextInput | null) => {
        fields.current[index] = field;
      },
      returnKeyType: index < count - 1 ? ('next' as const) : ('done' as const),
      submitBehavior: index < count - 1 ? ('submit' as const) : ('blurAndSubmit' as const),
      onSubmitEditing: () => focus(index + 1),
      inputAccessoryViewElements: (
        <FieldArrows
          onPrevious={index > 0 ? () => focus(index - 1) : undefined}
          onNext={index < count - 1 ? () => focus(index + 1) : undefined}
        />
      ),
    }),
  };
}
