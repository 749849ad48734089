/*
 * Turns its children into a button that opens the bank link and carries the link's result to one
 * of three ends. With onPlaidVerified the result goes to the store as an identity check, and two
 * effects watch the store for its outcome. When debits must be agreed to, it goes to the agreement
 * page. Otherwise the bank item is posted and its accounts go to the hook that settles the
 * default. Two refs keep a second link from opening and keep this view from taking an answer it
 * never asked for.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { createLink, type LinkResult, openLink } from '@/platform/bankLink';
import { captureException } from '@/platform/crashReporting';
import { uuidv4 } from '@/platform/crypto';
import { ConfigMap } from '@/core/config/configMap';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LoadingView } from '@/components/containers/LoadingView';
import { useHoldSheet } from '@/components/modals/SheetHostContext';
import {
  getPlaidIdentityBankProviderRequest,
  getPlaidIdentityVerifyRequest,
} from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import type { PlaidIdentityVerifyAnswer } from '@/features/shopper/creditBuilding/model/types';
import {
  selectIdentityCheck,
  selectIsCheckingIdentity,
} from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { RouteNames } from '@/navigation/routes/routeNames';
import { NavigationService } from '@/navigation/routes/service';
import { logLinkEvents } from '../model/logLinkEvents';
import { showLinkFailure } from './showLinkFailure';
import { useNewBankAsDefault } from './useNewBankAsDefault';
import { getBankProviderConfig, type NewBankFailure, postBankItem } from '../model/paymentMethodActions';
import { mustAgreeToDebits } from '../model/paymentMethodHelpers';
import type { ManualAccountAdditionForm, NewBankAccount, PaymentMethodAccount } from '../model/types';

type Props = {
  /** Opens the bank link. */
  token: string;
  children: ReactNode;
  onPress?: () => void;
  onSuccess: (account: NewBankAccount) => void;
  manualLoginForm?: ManualAccountAdditionForm | null;
  /** What pays now. Whoever has something is asked before it changes. */
  schedDefaultPaymentMethod?: PaymentMethodAccount | null;
  /** The link is a step of joining the credit-building programme. */
  isVorplaUp?: boolean;
  /** The link only proves who the shopper is: no account is added. Called with the answer. */
  onPlaidVerified?: (answer: PlaidIdentityVerifyAnswer) => void;
  /** The new account is added and nothing more. */
  setNoDefaultScheduledPaymentAccount?: boolean;
};

/** Makes what it wraps the button that links a bank account. The view may be gone when the link is done. */
export function PlaidView({
  token,
  children,
  onPress,
  onSuccess,
  manualLoginForm,
  schedDefaultPaymentMethod,
  isVorplaUp = false,
  onPlaidVerified,
  setNoDefaultScheduledPaymentAccount = false,
}: Props) {
  const dispatch = useAppDispatch();
  // True from just before the link is created until it succeeds, exits or throws. A ref changes at
  // once, so a quick second press is refused without waiting for a render.
  const isOpen = useRef(false);
  const [isAdding, setIsAdding] = useState(false);
  const isVerifying = useAppSelector(selectIsCheckingIdentity);
  const verified = useAppSelector(selectIdentityCheck);
  /** The state may hold the answer to somebody else's question. */
  const hasAsked = useRef(false);

  const handOver = useEffectEvent((answer: PlaidIdentityVerifyAnswer) => {
    if (hasAsked.current) onPlaidVerified?.(answer);
    hasAsked.current = false;
  });
  // This effect must stay above the one for isVerifying, because effects run in order. When the
  // answer and the end of the check arrive in one render, handOver clears hasAsked first and no
  // failure is shown.
  useEffect(() => {
    if (verified) handOver(verified);
  }, [verified]);
  const tellFailure = useEffectEvent(() => {
    if (hasAsked.current) showLinkFailure('not_verified');
    hasAsked.current = false;
  });
  // Also runs on mount, when nothing has been asked yet, so hasAsked keeps it silent. After a
  // request, a check that ends without an answer shows the failure once.
  useEffect(() => {
    if (!isVerifying) tellFailure();
  }, [isVerifying]);
  useHoldSheet(isVerifying || isAdding);

  useEffect(() => logLinkEvents(), []);

  const offerAsDefault = useNewBankAsDefault({
    schedDefaultPaymentMethod,
    // Loading lasts until the question about the default is settled, not just until the account is
    // posted, so isAdding is cleared here.
    onSuccess: (account) => {
      setIsAdding(false);
      onSuccess(account);
    },
    isVorplaUp,
    setNoDefaultScheduledPaymentAccount,
  });

  const finish = ({ publicToken, metadata }: LinkResult) => {
    isOpen.current = false;
    if (isVorplaUp) GAEventCatalog.VorplaUp.Plaid.Success();
    else GAEventCatalog.PaymentMethodManagement.Plaid.Success();
    const accountIDs = metadata.accounts.map(({ id }) => id);
    if (onPlaidVerified) {
      hasAsked.current = true;
      const plaid = { public_token: publicToken, account_ids: accountIDs };
      dispatch(getPlaidIdentityVerifyRequest({ service: 'plaid', source: 'fraud_internal', plaid }));
      return;
    }
    // Nothing is posted on this path. The agreement page gets the public token and the caller's
    // own onSuccess, and isAdding stays false.
    if (mustAgreeToDebits(manualLoginForm)) {
      NavigationService.navigate({
        routeName: RouteNames.PadAgreementPage,
        params: {
          accountIDs,
          publicToken,
          countryCode: manualLoginForm?.country_code ?? ConfigMap.getCurrent().meta.region,
          institution: metadata.institution?.name ?? '',
          setNoDefaultScheduledPaymentAccount,
          onSuccess,
        },
      });
      return;
    }
    const item = {
      uuid: uuidv4(),
      token: publicToken,
      provider: 1 as const,
      account_ids: accountIDs,
      requirePad: false,
    };
    const fail = (reason?: NewBankFailure) => {
      setIsAdding(false);
      showLinkFailure(reason);
    };
    setIsAdding(true);
    // An empty list has to count as a failure here: offerAsDefault returns without calling back
    // when there is no first account, and the loading view would then never go away.
    dispatch(postBankItem(item, (accounts) => (accounts.length ? offerAsDefault(accounts) : fail()), fail));
  };

  const open = () => {
    if (isOpen.current) return;
    onPress?.();
    try {
      // Set before the link is created, so the catch below has to reset it, or the button would
      // stay dead after an error.
      isOpen.current = true;
      createLink({ token, noLoadingState: false });
      openLink({
        onSuccess: finish,
        onExit: () => {
          isOpen.current = false;
          if (isVorplaUp) GAEventCatalog.VorplaUp.Plaid.Failure();
          else GAEventCatalog.PaymentMethodManagement.Plaid.Exit();
        },
      });
    } catch (error) {
      isOpen.current = false;
      captureException(error);
      // Without onPlaidVerified this passes undefined, which showLinkFailure turns into its
      // not_added text.
      showLinkFailure(onPlaidVerified && 'not_verified');
      if (token) return;
      // So that the next try has one.
      if (onPlaidVerified) dispatch(getPlaidIdentityBankProviderRequest({ providerID: '1' }));
      else dispatch(getBankProviderConfig('1'));
    }
  };

  if (isVerifying || isAdding) return <LoadingView />;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={open}>
      {children}
    </TouchableOpacity>
  );
}
