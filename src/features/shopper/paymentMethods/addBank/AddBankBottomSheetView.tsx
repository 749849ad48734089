/*
 * Lets a shopper add a bank account by its numbers or by signing in to the bank. The form's
 * description comes from the store; until it is there, a spinner or a retry takes its place. A
 * success by numbers sets isAdded, which swaps the whole content for a closing panel, while
 * signing in closes the sheet and moves to another screen. The flags from the parent decide the
 * heading, the order of the two ways and the look.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LoadingView } from '@/components/containers/LoadingView';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { navigateToPlaidInterstitial } from '../model/addPaymentMethodRoutes';
import { useBankLinkData } from '../bankLink/useBankLinkData';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { getManualAccountAdditionForm, getPaymentMethodsRequest } from '../model/paymentMethodActions';
import {
  selectHasManualLoginFormFailed,
  selectManualLoginForm,
  selectPaymentCards,
} from '../model/paymentMethodSelectors';
import type { NewBankAccount } from '../model/types';
import { DepositsOnTheirWay } from '../verifyBank/DepositsOnTheirWay';
import type { ManualBankFormOptions } from '../model/useManualBankForm';
import { BankAddedPanel } from './BankAddedPanel';
import { BankSignInButton } from './BankSignInButton';
import { ManualBankAccountForm } from './ManualBankAccountForm';
import { OrDivider } from './OrDivider';

type Props = Pick<ManualBankFormOptions, 'draft' | 'onDraft'> & {
  /** The older look: the country can be chosen, and signing in to the bank is a mere link. */
  isFirstDesign?: boolean;
  /**
   * Only the value 'scheduled-payment' has an effect here: it changes the heading.
   */
  navigatingFrom?: string;
  /**
   * Gives the heading for scheduled payments too, and hands the first saved card to the older
   * closing panel.
   */
  isInitialFlow?: boolean;
  /** The shopper wants to pay now: deposits would take days, so signing in to the bank comes first. */
  isPayNowFlow?: boolean;
  /**
   * For a parent that brings its own padding; it drops the bottom padding as well.
   */
  removeContainerHorizontalPadding?: boolean;
  /**
   * Passed straight to useBankLinkData. It does not stop the refresh after an account was added by
   * its numbers.
   */
  preventPaymentMethodsRefresh?: boolean;
  vorplaUp?: boolean;
  setNoDefaultScheduledPaymentAccount?: boolean;
  /**
   * Like the two flags above it and onPlaidSuccess, this is only handed on to the sign-in screen.
   */
  goBackOnLoginPress?: boolean;
  onPlaidSuccess?: (account: NewBankAccount) => void;
  /** An account was added by its numbers. */
  onBankSuccess?: () => void;
  /**
   * Also called before the move to the bank's sign-in, so it can't be taken as a sign that the
   * shopper gave up.
   */
  onCloseSliceUpModal: () => void;
  /** "Done" after a success calls the first of these that is there, or closes the sheet. */
  onPendingVerificationClose?: () => void;
  onCloseSuccessModal?: () => void;
};

/** Adding a bank account, as the content of a sheet. */
export function AddBankBottomSheetView({
  navigatingFrom = 'default',
  isInitialFlow = false,
  isPayNowFlow = false,
  removeContainerHorizontalPadding = false,
  preventPaymentMethodsRefresh = false,
  vorplaUp,
  setNoDefaultScheduledPaymentAccount,
  goBackOnLoginPress,
  onPlaidSuccess,
  onBankSuccess,
  onCloseSliceUpModal,
  onPendingVerificationClose,
  onCloseSuccessModal,
  isFirstDesign = false,
  ...drafting
}: Props) {
  const advice = useFailureAdvice();
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const manualLoginForm = useAppSelector(selectManualLoginForm);
  const hasFailed = useAppSelector(selectHasManualLoginFormFailed);
  // Undefined when there are no cards, which the closing panel receives as no card.
  const [firstCard] = useAppSelector(selectPaymentCards);
  // Set once and not reset here, so the closing panel stays until the sheet is unmounted.
  const [isAdded, setIsAdded] = useState(false);
  // Called for its effect alone; what this view shows is read from the store through the selectors
  // above.
  useBankLinkData({ preventPaymentMethodsRefresh });

  // Serves the sign-in button, the older link and the form's onNeedToRedirectToPlaid alike.
  const signInToBank = () => {
    // The sheet is told to close first, and the navigation waits in runAfterInteractions, so the
    // new screen isn't opened in the same step as the closing.
    onCloseSliceUpModal();
    runAfterInteractions(() =>
      navigateToPlaidInterstitial({
        isVorplaUp: vorplaUp,
        setNoDefaultScheduledPaymentAccount,
        onPlaidSuccess,
        goBackOnLoginPress,
      }),
    );
  };

  // Comes before the check of the form, so a form that is reloaded or dropped from the store can't
  // replace the success with a spinner.
  if (isAdded) {
    // Exactly one callback runs. With both onPendingVerificationClose and onCloseSuccessModal
    // given, the latter is not called.
    const onDone = onPendingVerificationClose ?? onCloseSuccessModal ?? onCloseSliceUpModal;
    return isFirstDesign ? (
      <DepositsOnTheirWay card={isInitialFlow ? firstCard : undefined} onDone={onDone} />
    ) : (
      <BankAddedPanel onDone={onDone} />
    );
  }
  // No form means either a failed load, with a retry that dispatches the request again, or one
  // still under way.
  if (!manualLoginForm) {
    return hasFailed ? (
      <NotLoaded
        text={`${i18n.t('addBankForm.notLoaded')} ${advice}`}
        onRetry={() => dispatch(getManualAccountAdditionForm())}
      />
    ) : (
      <LoadingView containerStyle={{ height: height * 0.3 }} />
    );
  }
  // A loaded form can have no fields. Then the manual part and the dividers are left out, and
  // signing in to the bank is what remains.
  const hasForm = manualLoginForm.fields.length > 0;
  const isScheduled = navigatingFrom === 'scheduled-payment' || isInitialFlow;
  // In the pay-now flow the sign-in button stands above the form. Otherwise it comes last, as a
  // quiet link in the older look or as the full button in the newer one.
  return (
    <View fsClass="fs-mask" style={[styles.column, !removeContainerHorizontalPadding && styles.gutter]}>
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
        {i18n.t(isScheduled ? 'AddBankBottomSheetV2.headingScheduledPM' : 'AddBankBottomSheetV2.heading')}
      </VorplaTextV2>
      {isPayNowFlow ? (
        <>
          <VorplaTextV2 dynamicType="Subhead" color="info">
            {i18n.t('AddBankBottomSheetV2.addBankViewDisclaimer2')}
          </VorplaTextV2>
          <BankSignInButton onPress={signInToBank} />
          {hasForm ? <OrDivider /> : null}
        </>
      ) : null}
      {hasForm ? (
        <>
          <VorplaTextV2 dynamicType="Subhead" color="info">
            {i18n.t('AddBankBottomSheetV2.addBankViewDisclaimer1')}
          </VorplaTextV2>
          <ManualBankAccountForm
            {...drafting}
            isFirstDesign={isFirstDesign}
            manualLoginForm={manualLoginForm}
            onSuccess={() => {
              // Switches to the closing panel on the next render, whatever becomes of the refresh
              // below.
              setIsAdded(true);
              // Loads the saved methods again, so that the new account appears in the store.
              dispatch(getPaymentMethodsRequest());
              onBankSuccess?.();
            }}
            onNeedToRedirectToPlaid={signInToBank}
          />
        </>
      ) : null}
      {isFirstDesign ? (
        <PageButton
          kind="quiet"
          title={i18n.t('AddBankBottomSheet.linkPlaidAccount')}
          onPress={signInToBank}
        />
      ) : null}
      {isPayNowFlow || isFirstDesign ? null : (
        <>
          {hasForm ? <OrDivider /> : null}
          <BankSignInButton onPress={signInToBank} />
        </>
      )}
    </View>
  );
}

/**
 * gutter is applied unless the parent asks to leave it out; column always is.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.SIXTEEN },
  gutter: { paddingHorizontal: Spacing.SIXTEEN, paddingBottom: Spacing.SIXTEEN },
});
