import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { SnackBar } from '../snackBar/SnackBar';
import { resetToastMessage } from '../snackBar/snackBarSlice';

/** Shows the app's toast inside a sheet or page, `bottom` points above its lower edge. */
export function ToastHost({ bottom }: { bottom: number }) {
  const dispatch = useAppDispatch();
  const text = useAppSelector((state) => state.snackBarSlice.toastMessage);
  return (
    <SnackBar
      visible={text !== ''}
      text={text}
      onDismiss={() => dispatch(resetToastMessage())}
      wrapperStyle={{ bottom }}
    />
  );
}
