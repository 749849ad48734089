/*
 * Runs a whole sign-in inside one bottom sheet. The current view is kept in the store, and
 * useSheetView turns it into the element to draw; the component around it decides when the sheet
 * is open, where the arrow leads and when to ask before leaving. Closing has two stages: hasLeft
 * hides the sheet, and onClose is called once the modal is gone. Two hooks can come before that
 * end, one with a card form, the other with the home address page.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Sheet } from '@/components/page/Sheet';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setCurrentBottomsheetLoginView } from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import {
  type LoginWithBottomSheetFrom,
  LoginWithBottomSheetViews,
} from '@/features/shopper/auth/model/steps';
import { simpleSignupPlace } from '@/features/shopper/auth/model/simpleSignupPlace';
import { AddCardSheet } from '@/features/shopper/paymentMethods/addCard/AddCardSheet';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { dismissKeyboard } from '@/platform/keyboard';
import { selectIsSimpleAccount } from '@/core/store/shopperSelectors';

import { EmailOTPPage } from '../otp/EmailOTPPage';
import { EnterEmailView } from '../email/EnterEmailView';
import { PhoneOTPPage } from '../otp/PhoneOTPPage';
import { SignupPage } from '../signup/SignupPage';
import { VerifyPinPage } from '../pin/VerifyPinPage';
import { VerifyPhoneForm } from '../phone/VerifyPhoneForm';
import { CloseBottomSheetLoginView } from './CloseBottomSheetLoginView';
import { LoginInfoView } from './LoginInfoView';
import { LoginLoadingView } from '@/components/containers/LoginLoadingView';
import {
  selectCanChangeEmail,
  selectIsPinRequired,
  selectSignInSheetView,
} from '@/features/shopper/auth/model/steps/stepSelectors';
import { isUnderWay, previousView } from './sheetViewsHelpers';
import { useCardOffer } from './useCardOffer';
import { useHomeAddressStep } from './useHomeAddressStep';
import { StepFrame } from '../common/StepFrame';

type LoginWithBottomSheetProps = {
  isVisible: boolean;
  /** The sheet is gone: signed in, or left. */
  onClose: () => void;
  /** Who opened it; the first view words itself accordingly. */
  isFrom: LoginWithBottomSheetFrom;
  /** Who has no card yet is asked for one before the sheet ends. */
  shouldWaitForAddCardSuccess?: boolean;
  /**
   * Comes on top of onClose, which still follows when the sheet has gone.
   */
  onCardAdded?: () => void;
};

/**
 * Kept outside the component so that the form gets the same object on each render.
 */
const emptyPhone = { phone: '', enableBiometrics: false };

/** Signs a guest in, or completes an account, without leaving the screen that asked for it. Mounted while it is open. */
export function LoginWithBottomSheet({
  isVisible,
  onClose,
  isFrom,
  shouldWaitForAddCardSuccess = false,
  onCardAdded,
}: LoginWithBottomSheetProps) {
  const dispatch = useAppDispatch();
  const view = useAppSelector(selectSignInSheetView);
  const isSimpleSignupUser = useAppSelector(selectIsSimpleAccount);
  const canChangeEmail = useAppSelector(selectCanChangeEmail);
  // Isn't reset: the component is mounted anew for the next opening.
  const [hasLeft, setHasLeft] = useState(false);
  const [isAskedToLeave, setIsAskedToLeave] = useState(false);
  // A ref, so that a late answer reads the present state and not the one of the render that began
  // the request.
  const isOn = useRef(false);

  const show = (next: LoginWithBottomSheetViews) => dispatch(setCurrentBottomsheetLoginView(next));
  // Only starts the end. Calling onClose here would let the owner unmount the sheet before it has
  // finished hiding.
  const close = () => {
    dismissKeyboard();
    setHasLeft(true);
  };
  // Asks at most once in a row: a second close while the question is showing counts as a yes. In
  // PHONE_OTP_VIEW the first press asks and the second closes; in LOGIN_INFO the first one closes.
  const leave = () => {
    dismissKeyboard();
    if (isUnderWay(view) && !isAskedToLeave) setIsAskedToLeave(true);
    else close();
  };
  const offerCard = useCardOffer({ onNoNeed: close });
  // With a card wanted, success leads to LOADING_VIEW first, and from there to ADD_CARD_VIEW or to
  // close.
  const finish = shouldWaitForAddCardSuccess ? offerCard : close;
  // onLeft gets onClose rather than close: the sheet is already hidden behind the address page, so
  // there is no hiding left to wait for.
  const isAddressOn = useHomeAddressStep({ onSaved: finish, onLeft: onClose });

  const content = useSheetView({
    view,
    isFrom,
    // An answer that comes after the sheet has gone opens nothing, and doesn't end the next one.
    onDone: () => isOn.current && finish(),
    // The sheet starts to hide before the opener hears of the card.
    onCardAdded: () => {
      close();
      onCardAdded?.();
    },
  });
  // A step without a view ends the sheet, rather than leaving it empty.
  const isOver = hasLeft || content === null;
  // The address page hides the sheet without ending it: isOver stays false, so onModalHide doesn't
  // call onClose and the sheet can come back.
  const isOpen = isVisible && !isOver && !isAddressOn;
  // The cleanup also runs on unmount, which turns later calls of onDone into nothing. The ref is
  // off during the address step as well; that step calls finish itself through onSaved.
  useEffect(() => {
    isOn.current = isOpen;
    return () => {
      isOn.current = false;
    };
  }, [isOpen]);

  // Undefined means no arrow. The arrow also goes while the question is showing, since it would
  // change the step hidden behind it.
  const previous = previousView(view, { isSimpleSignupUser, canChangeEmail });
  return (
    <Sheet
      isVisible={isOpen}
      title={i18n.t('loginWithBottomsheet.loginInfoView.title')}
      isTitleHidden
      isFlush
      onBack={previous && !isAskedToLeave ? () => show(previous) : undefined}
      onClose={leave}
      onModalHide={() => isOver && onClose()}
    >
      {isAskedToLeave ? (
        <CloseBottomSheetLoginView onNoPress={() => setIsAskedToLeave(false)} onYesPress={close} />
      ) : null}
      {/* What was typed is still there for whoever stays. */}
      <View style={isAskedToLeave ? styles.hidden : styles.shown}>{content}</View>
    </Sheet>
  );
}

type SheetViewOptions = {
  view: LoginWithBottomSheetViews;
  isFrom: LoginWithBottomSheetFrom;
  /** The sign-in has ended in an account. */
  onDone: () => void;
  onCardAdded: () => void;
};

/** The step that the sheet shows; nothing for a step that has no view here. */
function useSheetView({ view, isFrom, onDone, onCardAdded }: SheetViewOptions): ReactNode {
  const dispatch = useAppDispatch();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const isSimpleSignupUser = useAppSelector(selectIsSimpleAccount);
  const isPinRequired = useAppSelector(selectIsPinRequired);

  // Leads on from the first view and reports the press with the current tab and page.
  const goOn = () => {
    const { PHONE_VERIFY_VIEW, PIN_VIEW, SIGNUP_VIEW } = LoginWithBottomSheetViews;
    GAEventCatalog.SimpleSignup.LoginSignupContinuePressed(
      ...simpleSignupPlace(true),
      currentTab,
      currentPage,
    );
    // A guest gets PHONE_VERIFY_VIEW whatever isPinRequired says. A simple account gets PIN_VIEW
    // if it is true and SIGNUP_VIEW if it is false.
    const next = !isSimpleSignupUser ? PHONE_VERIFY_VIEW : isPinRequired ? PIN_VIEW : SIGNUP_VIEW;
    dispatch(setCurrentBottomsheetLoginView(next));
  };

  switch (view) {
    case LoginWithBottomSheetViews.LOGIN_INFO:
      return <LoginInfoView onContinue={goOn} isFrom={isFrom} />;
    case LoginWithBottomSheetViews.PHONE_VERIFY_VIEW:
      return (
        <StepFrame isInBottomSheet>
          <VerifyPhoneForm initialValues={emptyPhone} isInBottomSheet onSuccessWithBiometricLogin={onDone} />
        </StepFrame>
      );
    case LoginWithBottomSheetViews.PHONE_OTP_VIEW:
      return <PhoneOTPPage isInBottomSheet onSuccess={onDone} onSuccessWithBiometricLogin={onDone} />;
    case LoginWithBottomSheetViews.EMAIL_OTP_VIEW:
    // Shares the page with EMAIL_OTP_VIEW; the two differ in where the arrow leads.
    case LoginWithBottomSheetViews.CHANGE_EMAIL_VIEW:
      return <EmailOTPPage isInBottomSheet onSuccess={onDone} />;
    // Gets no onDone, so this step can't end the sheet by itself.
    case LoginWithBottomSheetViews.ENTER_EMAIL_VIEW:
      return <EnterEmailView isInBottomSheet />;
    case LoginWithBottomSheetViews.PIN_VIEW:
      return <VerifyPinPage isInBottomSheet onSuccess={onDone} />;
    case LoginWithBottomSheetViews.SIGNUP_VIEW:
      return <SignupPage isInBottomSheet />;
    case LoginWithBottomSheetViews.LOADING_VIEW:
      return <LoginLoadingView />;
    // Set by useCardOffer, once the account turns out to be complete and without a card.
    case LoginWithBottomSheetViews.ADD_CARD_VIEW:
      return (
        <AddCardSheet
          isInSimpleSignupFlow
          shouldWaitForAddCardSuccess
          onCardAddedSimpleSignupFlow={onCardAdded}
        />
      );
    // The null makes isOver true in LoginWithBottomSheet, which closes the sheet.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  // Room for the dots while a step's code is loaded.
  shown: { flexShrink: 1, minHeight: 160 },
});
