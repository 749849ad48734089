import { useRef, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { isHttpClientError, setFormErrors } from '@/core/utils/errors';
import type { Form, FormErrors } from '@/components/hooks/useForm';
import { addAddress, postResidencyAddress, updateAddress } from '../addressApi';
import type { AddressRecord } from '../types';

/** What the back end answers: the home address, or all billing addresses. */
export type SavedAddress = AddressRecord | AddressRecord[];

type Options = {
  isHomeAddress: boolean;
  onSaved: (answer: SavedAddress, sent: AddressRecord) => void;
  onFailed: (error: unknown, sent: AddressRecord) => void;
};

function send(address: AddressRecord, isHomeAddress: boolean): Promise<SavedAddress> {
  if (isHomeAddress) return postResidencyAddress(address);
  return address.uuid ? updateAddress(address) : addAddress(address);
}

/** Saves an address once, however often the button is pressed. What follows a success can't turn it into a failure. */
export function useAddressSaving({ isHomeAddress, onSaved, onFailed }: Options) {
  const isSending = useRef(false);
  const [isSaving, setIsSaving] = useState(false);

  const save = async (address: AddressRecord) => {
    if (isSending.current) return;
    isSending.current = true;
    setIsSaving(true);
    const outcome = await send(address, isHomeAddress).then(
      (answer) => () => onSaved(answer, address),
      (error: unknown) => () => onFailed(error, address),
    );
    isSending.current = false;
    setIsSaving(false);
    try {
      outcome();
    } catch (error) {
      captureException(error);
    }
  };
  return { isSaving, save };
}

/** The back end's objections at their fields, and anything else below them. */
export function showSavingError(
  error: unknown,
  form: Pick<Form<AddressRecord>, 'setErrors' | 'setStatus'>,
): void {
  if (!isHttpClientError(error) || error.response?.status !== http.StatusBadRequest) {
    if (!isHttpClientError(error) || !error.response) captureException(error);
    form.setStatus(i18n.t('errorAddress'));
    return;
  }
  setFormErrors(
    error,
    {
      setStatus: form.setStatus,
      setErrors: (errors) =>
        Array.isArray(errors)
          ? form.setStatus(errors.join('\n'))
          : form.setErrors(errors as FormErrors<AddressRecord>),
    },
    i18n.t('errorAddress'),
  );
}
