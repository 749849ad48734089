import { useIsFocused } from '@react-navigation/native';

import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { navActivate, setFlow } from '@/features/shopper/auth/model/steps/authNavSlice';
import { setCurrentBottomsheetLoginView } from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import { clearVerifyPinError } from '@/features/shopper/auth/model/steps/verifyPinSlice';
import { FLOW, GOTO, LoginWithBottomSheetViews } from '@/features/shopper/auth/model/steps';
import { showToast } from '@/platform/dialogs';
import { selectPinCheck } from '@/features/shopper/auth/model/steps/stepSelectors';

import { describeFailure } from '../stepMessagesHelpers';
import { useStep } from './useStep';

/**
 * For the steps before the PIN: a PIN that a finger or a face has released is sent from there, and when it is refused
 * the shopper types it. Answers whether one is being checked.
 */
export function useSavedPinFailure(isInBottomSheet: boolean): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { isSubmitting } = useStep({
    select: selectPinCheck,
    clear: clearVerifyPinError,
    onFailure: ({ status }) => {
      // The PIN's own page lies above.
      if (!isFocused) return;
      showToast(status ? describeFailure(status) : i18n.t('verifyPhoneView.errors.savedPin'), 'center');
      if (!isInBottomSheet) return dispatch(navActivate({ goto: GOTO.PIN, flow: FLOW.LOGIN }));
      dispatch(setFlow({ flow: FLOW.LOGIN }));
      dispatch(setCurrentBottomsheetLoginView(LoginWithBottomSheetViews.PIN_VIEW));
    },
  });
  return isSubmitting && isFocused;
}
