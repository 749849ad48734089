/*
 * Puts one field of a card on the clipboard and confirms it with a toast worded for that kind of
 * field. The toast waits for the clipboard's promise, so a copy that fails shows nothing and is
 * reported as an exception.
 */
import { useCallback } from 'react';
import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { setToastMessage } from '@/components/snackBar/snackBarSlice';
import type { CardInfoType } from './manageCardHelpers';

/**
 * Typed as a full Record, so a new kind in `CardInfoType` won't compile until it has its text
 * here.
 */
const toasts: Record<CardInfoType, TextKey> = {
  cardNumber: 'payWithCard.cardNumberCopied',
  exp: 'payWithCard.expiryDateCopied',
  cvv: 'payWithCard.cvvCopied',
  giftCardNumber: 'payWithGiftCard.giftCardNumberCopied',
  giftCardPin: 'payWithGiftCard.giftCardPinCopied',
};

/** Copies a value as it is given, and says so once it has worked. */
export function useCopyCardDetails(): (type: CardInfoType, value: string) => void {
  const dispatch = useAppDispatch();
  return useCallback(
    (type, value) => {
      setString(value)
        .then(() => toasts[type] && dispatch(setToastMessage(i18n.t(toasts[type]))))
        .catch(captureException);
    },
    [dispatch],
  );
}
