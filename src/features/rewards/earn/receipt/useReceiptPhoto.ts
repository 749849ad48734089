import { useEffect, useRef, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { deletePhotoCopy } from '@/platform/photos';
import type { ReceiptPhoto } from './receiptHelpers';

/**
 * The photo that the scanner holds. Its file is the app's own copy, and goes as soon as nobody needs it: when another
 * takes its place, and when the scanner closes, but not while it is being sent.
 */
export function useReceiptPhoto() {
  const [photo, setPhoto] = useState<ReceiptPhoto>();
  const sending = useRef<Promise<unknown>>(undefined);
  const isGone = useRef(false);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  useEffect(() => {
    if (!photo) return undefined;
    return () => {
      Promise.resolve(sending.current)
        .finally(() => deletePhotoCopy(photo.uri))
        .catch(captureException);
    };
  }, [photo]);

  return {
    photo,
    /** One that comes after the scanner has closed is deleted at once. */
    keepPhoto(taken: ReceiptPhoto | undefined) {
      if (isGone.current && taken) void deletePhotoCopy(taken.uri);
      else setPhoto(taken);
    },
    holdWhile(upload: Promise<unknown>) {
      sending.current = upload;
    },
  };
}
