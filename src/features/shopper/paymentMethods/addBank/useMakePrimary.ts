/*
 * Gives a component the action that makes a bank account the default, and tells whether such a
 * change is running. A flag in the store picks the request, and both requests take the same token
 * and callback, so callers needn't tell the cases apart.
 */
import { selectHasTwoDefaultMethods } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  setDefaultAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import { selectIsGenericLoading, selectPendingDefaults } from '../model/paymentMethodSelectors';

/** Makes a bank account pay the later instalments, by whichever request the shopper's kind of defaults takes. */
export function useMakePrimary() {
  const dispatch = useAppDispatch();
  const hasTwoDefaults = useAppSelector(selectHasTwoDefaultMethods);
  // Also true during other work that sets the generic loading flag, so a button bound to it may be
  // busy without a change of default.
  const isSettingDefault = useAppSelector(
    (state) => selectIsGenericLoading(state) || !!selectPendingDefaults(state).scheduled,
  );
  return {
    hasTwoDefaults,
    isSettingDefault,
    makePrimary: (token: string, onSuccess?: () => void) =>
      dispatch(
        hasTwoDefaults
          ? setDefaultSchedPaymentAccountRequest(token, onSuccess)
          : setDefaultAccountRequest(token, onSuccess),
      ),
  };
}
