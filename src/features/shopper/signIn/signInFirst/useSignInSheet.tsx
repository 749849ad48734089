import { useLayoutEffect, useState } from 'react';
import { useRoute } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { lazySheet } from '@/components/page/lazySheet';
import {
  type LoginWithBottomSheetFrom,
  LoginWithBottomSheetViews,
} from '@/features/shopper/auth/model/steps';
import {
  closeSignInSheet,
  openSignInSheet,
} from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import {
  selectSignInSheetPlace,
  selectSignInSheetView,
} from '@/features/shopper/auth/model/steps/stepSelectors';

const LoginWithBottomSheet = lazySheet(
  () => import('../sheet/LoginWithBottomSheet').then((module) => module.LoginWithBottomSheet),
  (sheet) => sheet.onClose(),
);

type Options = {
  from: LoginWithBottomSheetFrom;
  shouldWaitForAddCardSuccess?: boolean;
  onCardAdded?: () => void;
};

/**
 * Signing in without leaving the screen: `open` opens the sheet, and `sheet` is drawn beside the page. A screen has one
 * such sheet, for all that leads to it.
 */
export function useSignInSheet(options: Options) {
  const dispatch = useAppDispatch();
  const { key: on } = useRoute();
  const isOpen = useAppSelector((state) => selectSignInSheetPlace(state) === on);
  return {
    isOpen,
    open: () => void dispatch(openSignInSheet({ on, view: LoginWithBottomSheetViews.LOGIN_INFO })),
    sheet: isOpen ? <SignInSheet {...options} on={on} /> : null,
  };
}

function SignInSheet({ on, from, shouldWaitForAddCardSuccess, onCardAdded }: Options & { on: string }) {
  const dispatch = useAppDispatch();
  const [view] = useState(useAppSelector(selectSignInSheetView));
  useLayoutEffect(() => {
    // The country of a guest's number may bring another language. The sheet that is drawn anew goes on where it was.
    dispatch(openSignInSheet({ on, view }));
    return () => void dispatch(closeSignInSheet({ on }));
  }, [dispatch, on, view]);
  return (
    <LoginWithBottomSheet
      isVisible
      isFrom={from}
      shouldWaitForAddCardSuccess={shouldWaitForAddCardSuccess}
      onCardAdded={onCardAdded}
      onClose={() => {
        GAEventCatalog.SimpleSignup.SimpleSignupModalClosed('simple_signup_modal', 'simple_signup');
        dispatch(closeSignInSheet({ on }));
      }}
    />
  );
}
