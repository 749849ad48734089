import { showAlert } from '@/platform/dialogs';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { selectHasTwoDefaultMethods } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import {
  setDefaultAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import { selectPaymentMethodsStatus } from '../model/paymentMethodSelectors';
import type { NewBankAccount, PaymentMethodAccount } from '../model/types';

type Options = {
  /** What pays now. Whoever has something is asked before it changes. */
  schedDefaultPaymentMethod?: PaymentMethodAccount | null;
  onSuccess: (account: NewBankAccount) => void;
  isVorplaUp?: boolean;
  /** The new account is added and nothing more. */
  setNoDefaultScheduledPaymentAccount?: boolean;
  /** Asks before the default changes, even with the late saver fee, which otherwise skips the question. */
  isAlwaysAsked?: boolean;
};

/** What follows a bank link: the first new account pays from now on, or the shopper is asked whether it should. */
export function useNewBankAsDefault({
  schedDefaultPaymentMethod,
  onSuccess,
  isVorplaUp = false,
  setNoDefaultScheduledPaymentAccount = false,
  isAlwaysAsked = false,
}: Options) {
  const dispatch = useAppDispatch();
  const isClear = useLateSaverFeeUI() && !isAlwaysAsked;
  const hasTwoDefaults = useAppSelector(selectHasTwoDefaultMethods);

  /** Something may pay already that couldn't be loaded. */
  const mayReplace = useAppSelector(selectPaymentMethodsStatus) !== 'done' || !!schedDefaultPaymentMethod;

  const makeDefault = (account: NewBankAccount) => {
    if (setNoDefaultScheduledPaymentAccount) return onSuccess(account);
    const finish = () => {
      if (isVorplaUp) GAEventCatalog.VorplaUp.SetDefaultPaymentMethodBankSuccess();
      onSuccess(account);
    };
    // When it can't become the default, it is added all the same.
    const goOn = () => onSuccess(account);
    dispatch(
      hasTwoDefaults
        ? setDefaultSchedPaymentAccountRequest(account.token, finish, undefined, undefined, undefined, goOn)
        : setDefaultAccountRequest(account.token, finish, goOn),
    );
  };

  return ([account]: NewBankAccount[]) => {
    if (!account) return;
    const added = i18n.t('bankAddSuccessAlertTitle', { acct: account.account_short_id });
    if (setNoDefaultScheduledPaymentAccount || isClear) return makeDefault(account);
    if (mayReplace) {
      showAlert(
        added,
        i18n.t('bankAddSuccessAlertText'),
        [
          { text: i18n.t('cancel'), style: 'cancel', onPress: () => onSuccess(account) },
          { text: i18n.t('ok'), onPress: () => makeDefault(account) },
        ],
        { cancelable: false },
      );
      return;
    }
    makeDefault(account);
    showAlert(added, i18n.t(hasTwoDefaults ? 'bankAddSuccessAlertText' : 'defaultPaymentMethodDescription'));
  };
}
