/*
 * Checks the values of the PIN form and gives a message, or `undefined`, for each of its PIN
 * fields. Being filled in comes first, and `??` goes on to weakness or a mismatch only when that
 * has passed.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { FormErrors } from '@/components/hooks/useForm';
import { isPINVulnerable } from '@/features/shopper/auth/model/pinRules';

/**
 * The keys also name the entries of `FormErrors`, so a message lands at its own field.
 */
export type PinChangeValues = {
  current_pin: string;
  new_pin: string;
  confirm_new_pin: string;
  logout_all_other: boolean;
};

/**
 * Spaces alone count as empty. The message is the field's label followed by the text for
 * `required`.
 */
const requirePin = (pin: string, label: TextKey) =>
  pin.trim() ? undefined : `${i18n.t(label)} ${i18n.t('required')}`;

/** `disallowed`: PINs that others could guess from what they know of the shopper. */
export const validatePinChange = (
  { current_pin, new_pin, confirm_new_pin }: PinChangeValues,
  disallowed: string[],
): FormErrors<PinChangeValues> => ({
  current_pin: requirePin(current_pin, 'securityView.PINChangeModal.currentPIN'),
  new_pin:
    requirePin(new_pin, 'securityView.PINChangeModal.newPIN') ??
    (isPINVulnerable(new_pin.trim(), disallowed) ? i18n.t('securityView.PINChangeModal.pinWeak') : undefined),
  confirm_new_pin:
    requirePin(confirm_new_pin, 'securityView.PINChangeModal.confirmNewPIN') ??
    (confirm_new_pin === new_pin ? undefined : i18n.t('securityView.PINChangeModal.confirmNewPINMustMatch')),
});
