/*
 * Returns a function that says in the snack bar that a change to the named list failed, followed
 * by advice that is chosen by the cause of the error.
 */
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { adviceFor } from '@/core/utils/failureAdvice';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';

export function useSayListFailed() {
  const dispatch = useAppDispatch();
  return (listName: string, error: unknown) => {
    const text = `${i18n.t('wishlist.listChangeFailed', { listName })} ${adviceFor(causeOf(error))}`;
    dispatch(setGlobalSnackBar({ text, duration: 4000 }));
  };
}
