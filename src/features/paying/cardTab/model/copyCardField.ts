import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { vibrationSuccess } from '@/platform/haptics';

/** Copies a field of a card and says so, once it has worked. */
export function copyCardField(text: string, onCopied?: () => void): void {
  setString(text)
    .then(() => {
      onCopied?.();
      vibrationSuccess();
    })
    .catch(captureException);
}
