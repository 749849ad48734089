import { useEffect, useState } from 'react';
import { announceForAccessibility } from '@/platform/screenReader';

export type FormErrors<Values> = { [Field in keyof Values]?: string };

type Options<Values> = {
  initialValues: Values;
  /** The first thing wrong with each field, in the order of the fields. */
  validate: (values: Values) => FormErrors<Values>;
  /** Gets only values that passed. */
  onSubmit: (values: Values) => void;
};

/**
 * A form that says what is wrong when the shopper has finished a field or sends the form, and is quiet again as soon as
 * they type.
 */
export function useForm<Values extends object>({ initialValues, validate, onSubmit }: Options<Values>) {
  const [values, setValues] = useState(initialValues);
  const [errors, setErrors] = useState<FormErrors<Values>>({});
  /** What is wrong with the form as a whole. */
  const [status, setStatus] = useState('');

  const message = Object.values<string | undefined>(errors).find(Boolean) ?? status;
  useEffect(() => {
    if (message) announceForAccessibility(message);
  }, [message, errors]);

  return {
    values,
    errors,
    status,
    setErrors,
    setStatus,
    change(changed: Partial<Values>): void {
      setValues((current) => ({ ...current, ...changed }));
      setErrors((current) => without(current, Object.keys(changed)));
      setStatus('');
    },
    /**
     * For a field that was left; answers whether it is right. An empty one is left alone: the shopper may be on the way
     * to it. `newest` is for fields that are left by what was just typed.
     */
    check<Field extends keyof Values>(field: Field, newest: Values[Field] = values[field]): boolean {
      if (!newest) return false;
      const found = validate({ ...values, [field]: newest })[field];
      setErrors((current) => (current[field] === found ? current : { ...current, [field]: found }));
      return !found;
    },
    /** `changed` is for fields that send the form themselves: their newest value isn't in the form yet. */
    submit(changed?: Partial<Values>): void {
      const sent = { ...values, ...changed };
      const found = validate(sent);
      setErrors(found);
      setStatus('');
      if (!Object.values(found).some(Boolean)) onSubmit(sent);
    },
    reset(fresh: Values): void {
      setValues(fresh);
      setErrors({});
      setStatus('');
    },
  };
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

function without<Values>(errors: FormErrors<Values>, fields: string[]): FormErrors<Values> {
  if (!fields.some((field) => field in errors)) return errors;
  return Object.fromEntries(
    Object.entries(errors).filter(([field]) => !fields.includes(field)),
  ) as FormErrors<Values>;
}
