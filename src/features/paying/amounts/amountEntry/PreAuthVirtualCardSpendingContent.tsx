/*
 * Asks for an amount, checks it and sends it one of two ways: to the host through `onContinue` for
 * a lasting card, or into a single-use checkout that is started here. The amount begins as an
 * offer from the store's page or the host and belongs to the shopper from the first edit. Cohorts,
 * feature flags and the place it was opened from decide which card it is for, and with that the
 * texts, the events and whether a plan is suggested. The host keeps its own copy of the amount
 * only if it listens to `onAmountChange`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackConversion } from '@/platform/experiments';
import { useVCCanadaFeature } from '@/core/flags/featureFlags';
import { selectHasSingleUseMaximum } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Alert } from '@/components/messages/Alert';
import { CurrencyTextInput } from '@/components/money/CurrencyTextInput';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { ViewHeading } from '@/components/layout/ViewHeading';
import type { UsageType } from '@/features/paying/virtualCards/model/inStoreSlice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import type { OpenedFrom } from '../model/types';
import { handleErrorMessage } from './amountHelpers';
import { amountField, CreationFailure, SpendingPowerNote } from './AmountNotes';
import { useGetMinimumPurchaseRequestAmountInCents } from './amountQueries';
import { PlanInvitation } from './PlanInvitation';
import { useCreateCheckout, useCreationFailed, useDropCheckoutOnLeaving } from '../model/useCreateCheckout';
import { useSingleUseMode } from '../model/useSingleUseMode';

export type AmountEntryProps = {
  /** An amount for the lasting card. The checkout of a single-use card is started here. */
  onContinue: (amountInCents: number) => void;
  onClose?: () => void;
  onLearnMoreClick?: () => void;
  onLearnMoreOrbixClick?: () => void;
  /** For a host to which the shopper comes back from joining a plan, or from deciding against it. */
  onContinueWithoutSubscription?: () => void;
  presetAmount?: number;
  /** The cart's total, as read from the store's page. It is forgotten once the shopper types. */
  webViewFetchedAmount?: number;
  resetWebViewAutofillFetchedAmount?: () => void;
  isGiftcardMerchant?: boolean;
  isOrbixRequiredForPR?: boolean;
  store?: Store | null;
  associatedMerchantUUID?: string;
  openedFrom: OpenedFrom;
  buttonIsLoading?: boolean;
  flow?: string;
  usageType?: UsageType;
  /** For a host that shows something else in between, and puts the amount back afterwards. */
  onAmountChange?: (amountInCents: number) => void;
};

const maxInputLength = 4;

/** How much the shopper wants to spend. */
export function PreAuthVirtualCardSpendingContent({
  onContinue,
  onClose,
  onLearnMoreClick,
  onLearnMoreOrbixClick,
  onContinueWithoutSubscription,
  presetAmount,
  webViewFetchedAmount,
  resetWebViewAutofillFetchedAmount,
  isGiftcardMerchant,
  isOrbixRequiredForPR,
  store,
  associatedMerchantUUID,
  openedFrom,
  buttonIsLoading,
  flow = 'od_shopping',
  usageType = '',
  onAmountChange,
}: AmountEntryProps) {
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const profile = useAppSelector(selectProfile);
  const isSingleUseMode = useSingleUseMode();
  const isCanadianCard = useVCCanadaFeature();
  // Members have a lasting card, unless they went looking for a single-use one.
  const isHeldBack =
    useAppSelector((state) => checkIfUserIsInVorplaLumivo(selectCohorts(state))[0]) &&
    openedFrom !== 'VCStoreSearchScreen' &&
    usageType !== 'in_store';
  // A member who opens this from 'VcScreen' is held back and gets the lasting card, even in
  // single-use mode; the same member coming from 'VCStoreSearchScreen' gets a single-use one. The
  // Canadian flag stands outside the brackets, so it leads to the single-use way whatever the
  // membership.
  const isSingleUse = (isSingleUseMode && !isHeldBack) || isCanadianCard;
  const cardMaximum = useAppSelector(selectCardMaximum);
  const minimum = useGetMinimumPurchaseRequestAmountInCents(associatedMerchantUUID, true).data;
  const { createSingleUse, isCreating } = useCreateCheckout();
  const hasFailed = useCreationFailed();
  useDropCheckoutOnLeaving();

  // Undefined means that nothing has been typed yet, which is not the same as 0, a field that the
  // shopper has emptied.
  const [typed, setTyped] = useState<number>();
  // `||` lets a 0 count as no offer, so a cart total of 0 falls back to the preset amount. If both
  // are there, the cart's total wins.
  const offered = webViewFetchedAmount || presetAmount || undefined;
  const [start, setStart] = useState(offered);
  // Follows an offer that arrives or changes late, as a cart total may. Setting state while
  // rendering makes React render again at once, and it stops there because `start` then equals
  // `offered`. After the first edit `start` stays put: with 4500 offered and 3000 typed, clearing
  // the cart's total in the host changes neither the amount nor the field's initial value.
  if (typed === undefined && start !== offered) setStart(offered);
  // `??` respects a typed 0. With `||`, emptying the field would bring the offer back as the
  // amount while the field shows nothing.
  const amount = typed ?? start ?? 0;
  const [press, setPress] = useState<'none' | 'refused' | 'sent'>('none');

  // Stays undefined while the profile or its limit is missing; then no upper bound is checked and
  // no note is shown. A 0 does both: any amount above it is an error.
  const available = profile?.credit_limit?.available_credit_limit_in_cents;
  const error = handleErrorMessage(amount, {
    minimum,
    available,
    cardMaximum: isSingleUseMode ? cardMaximum : undefined,
    isSingleUse: isSingleUseMode || isCanadianCard,
  });
  // Every amount begins too small: that is only said once the shopper wants to go on.
  const isErrorShown = press === 'refused' || amount >= (minimum ?? 0);

  // The amount is set before the host is told. The host's answer may be to change its offer, which
  // by then can no longer move `start`, as `typed` is no longer undefined.
  const type = (cents: number) => {
    setTyped(cents);
    setPress('none');
    onAmountChange?.(cents);
    if (webViewFetchedAmount) resetWebViewAutofillFetchedAmount?.();
  };

  const goOn = () => {
    // Submitting from the keyboard skips the button, so its conditions are repeated here. Two
    // kinds of waiting count: `isCreating` for the checkout started here, `buttonIsLoading` for
    // work that the host does after `onContinue`.
    if (!amount || isCreating || buttonIsLoading) return;
    // A refusal makes `isErrorShown` true, which brings out the message for an amount below the
    // minimum. Being 'sent' is what allows a creation failure to appear further down.
    setPress(error ? 'refused' : 'sent');
    if (error) return;
    if (openedFrom === 'VcScreen' || openedFrom === 'VCStoreSearchScreen')
      trackConversion('singleUseCardPrContinueEvent');
    // Without a profile the amount goes to the host as well, even where a single-use card would
    // apply. This way ends here, so one press never both calls `onContinue` and creates a
    // checkout.
    if (!isSingleUse || !profile) {
      onContinue(amount);
      GAEventCatalog.VCOnDemand.RequestAmountModal.PRRequested(amount, openedFrom);
      return;
    }
    if (openedFrom === 'openStoreApp') {
      // Only single-use amounts get this far. If the mode itself is off, it was the Canadian flag
      // that let them through, and those are recorded as 'multi_use_card'.
      const item = isSingleUseMode ? 'single_use_card' : 'multi_use_card';
      GAEventCatalog.AppToApp.EnterOrderTotalScreen.Continue(
        currentTab,
        'amazon_app_to_app_pr',
        'AppToApp',
        item,
      );
    } else {
      GAEventCatalog.VCOnDemand.EnterOrderTotalModal.ContinueButtonClicked(
        currentTab,
        'od_shopping',
        currentPage,
        'enter_order_total_modal_button',
      );
    }
    // Only starts the checkout. A failure comes back through `hasFailed`, and opening the checkout
    // is left to the host.
    createSingleUse(amount, usageType, associatedMerchantUUID);
  };

  return (
    <>
      <ViewHeading
        title={
          store?.name
            ? i18n.t('preAuthVirtualCardSpending.titleAtStore', { merchantName: store.name })
            : i18n.t('preAuthVirtualCardSpending.title')
        }
        text={i18n.t(
          isSingleUse
            ? 'preAuthVirtualCardSpending.singleUseText'
            : 'preAuthVirtualCardSpending.multiUseText',
        )}
      />
      <View style={styles.field}>
        <CurrencyTextInput
          label={i18n.t('preAuthVirtualCardSpending.label')}
          initialValue={start}
          maxLength={maxInputLength}
          onChange={type}
          onSubmitEditing={goOn}
          errorMessage={isErrorShown ? error : undefined}
          autoFocus={!start}
          minHeight={72}
          style={amountField}
        />
        {available !== undefined && <SpendingPowerNote cents={available} />}
      </View>
      {isGiftcardMerchant && (
        <Alert color="info" subTitle={i18n.t('preAuthVirtualCardSpending.noGiftCard')} />
      )}
      {isOrbixRequiredForPR && (
        <Alert color="info" subTitle={i18n.t('preAuthVirtualCardSpending.orbixRequired')}>
          {onLearnMoreOrbixClick && (
            <LinkButton
              title={i18n.t('preAuthVirtualCardSpending.orbixLearnMore')}
              onPress={onLearnMoreOrbixClick}
            />
          )}
        </Alert>
      )}
      {press === 'sent' && hasFailed && <CreationFailure />}
      <PageButton
        title={i18n.t('continue')}
        disabled={!amount}
        isLoading={buttonIsLoading || isCreating}
        onPress={goOn}
      />
      {onLearnMoreClick && (
        <LinkButton
          title={i18n.t('preAuthVirtualCardSpending.learnMore')}
          onPress={onLearnMoreClick}
          style={styles.link}
        />
      )}
      {isSingleUse && (
        <PlanInvitation
          flow={flow}
          onLeave={onClose}
          join={
            onContinueWithoutSubscription && {
              // These parameters are only built if the host can take the shopper back; otherwise
              // `join` is undefined and `PlanInvitation` falls back to its empty default. Success
              // needs no step of its own here, hence the callback that does nothing.
              onJoiningSubscriptionSuccess: () => undefined,
              onContinueWithoutSubscription,
              purchaseRequestAmount: amount,
            }
          }
        />
      )}
    </>
  );
}

/** The service's limit for one single-use card, in cents, while it is in force. */
function selectCardMaximum(state: RootState): number | undefined {
  // The configured value counts only if the flag is on and it is a number. A 0 passes this test,
  // but `handleErrorMessage` reads it as no maximum, so it refuses nothing.
  const maximum = selectAdminDashRemoteConfig(state).onDemandVCMaxAmount;
  return selectHasSingleUseMaximum(state) && typeof maximum === 'number' ? maximum : undefined;
}

const styles = StyleSheet.create({
  field: { gap: Spacing.EIGTH },
  link: { alignSelf: 'center' },
});
