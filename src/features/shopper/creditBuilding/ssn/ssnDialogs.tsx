/*
 * Offers two dialogs around the SSN check: one that asks for the number and one that tells how the
 * check went. The second turns the verification status into an entry of a table, which supplies
 * the texts, the button, the callback behind it and the analytics event. A further outcome
 * therefore needs a table entry and a branch in `outcomeOf`, while the rendering can stay as it
 * is.
 */
import { useEffect } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { FocusModal } from '@/components/modals/FocusModal';
import { closeAction } from '@/components/modals/headerActions';
import { theme } from '@/components/styles/theme';
import type { VorplaUpStatus } from '../model/types';

type Actions = { onPositiveAction: () => void; onNegativeAction: () => void };
type Status = VorplaUpStatus['verification_status'];

/** For members who joined before SSNs were asked for. */
export function BackfillSSNModal({ onPositiveAction, onNegativeAction }: Actions) {
  // The close button and a tap on the backdrop both count as a no; only the main button counts as
  // a yes.
  return (
    <FocusModal
      headerTitle={i18n.t('backFillSSNModal.backfillModalTitle')}
      headerSubTitle={i18n.t('backFillSSNModal.backfillModalDescription')}
      headerRightButtonProps={closeAction(onNegativeAction)}
      onBackdropPress={onNegativeAction}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('verify'),
        primaryButtonOnPress: onPositiveAction,
      }}
    />
  );
}

/**
 * `action` holds the name of a callback in the dialog's props, and `event` the name of a method in
 * `GAEventCatalog.VorplaUp`. `as const` keeps these as literal types, so a wrong name fails to
 * compile where it is looked up.
 */
const outcomes = {
  passed: {
    title: 'ssnVerificationModal.verificationPassedTitle',
    text: 'ssnVerificationModal.verificationPassedSubTitle',
    button: 'close',
    action: 'onNegativeAction',
    event: undefined,
  },
  lifetimeLimit: {
    title: 'ssnVerificationModal.failedVerificationModalTitleMaxLifetimeAttempts',
    text: 'ssnVerificationModal.contactSupportForUp',
    button: 'ssnVerificationModal.contactSupport',
    action: 'onSupportAction',
    event: 'MaxLifetimeAttemptsDialogViewed',
  },
  dailyLimit: {
    title: 'ssnVerificationModal.failedVerificationModalTitleMaxDailyAttempts',
    text: 'ssnVerificationModal.outOfDailySSNVerifications',
    button: 'close',
    action: 'onNegativeAction',
    event: 'MaxDailyAttemptsDialogViewed',
  },
  failed: {
    title: 'ssnVerificationModal.failedVerificationModalTitle',
    text: 'ssnVerificationModal.failureToVerifySSN',
    button: 'ssnVerificationModal.retry',
    action: 'onPositiveAction',
    event: 'FailedVerificationDialogViewed',
  },
} as const;

function outcomeOf(status: NonNullable<Status>) {
  // Comes first, so limits reached earlier don't matter once nothing is left to verify: with
  // `need_to_verify` false and `failed_life_limit` true the outcome is still `passed`.
  if (!status.need_to_verify) return outcomes.passed;
  // The lifetime limit goes before the daily one. With both set, the shopper is sent to support
  // and not told to wait for another day.
  if (status.failed_life_limit) return outcomes.lifetimeLimit;
  // No limit has been reached here, so `failed` is the outcome that offers a retry.
  return status.failed_daily_limit ? outcomes.dailyLimit : outcomes.failed;
}

type ResponseProps = Actions & { verificationStatus: Status; onSupportAction: () => void };

/**
 * The rest pattern gathers the three callbacks in `actions`, under the names that the table uses.
 */
export function VerificationSSNResponseModal({ verificationStatus, ...actions }: ResponseProps) {
  // Without a status there is no outcome, and the dialog renders nothing.
  const outcome = verificationStatus && outcomeOf(verificationStatus);
  const event = outcome?.event;
  // Stands before the early return, because hooks must run in each render. It depends on the
  // event's name, so a mere re-render doesn't count the dialog again, while going from `failed` to
  // `dailyLimit` sends the new event. `passed` has no event.
  useEffect(() => {
    if (event) GAEventCatalog.VorplaUp[event]();
  }, [event]);
  if (!outcome) return null;

  // Comparing by identity works because `outcomeOf` returns the table's own objects and not
  // copies.
  const hasPassed = outcome === outcomes.passed;
  // Only the main button follows the table. Closing and the backdrop run `onNegativeAction` for
  // each outcome, also where the button retries or leads to support.
  return (
    <FocusModal
      upperChildren={
        hasPassed ? null : <MaterialIcon name="error-outline" size={60} color={theme.colors.primary} />
      }
      fsClass="fs-mask"
      upperChildrenStyle={{ alignItems: 'center' }}
      headerTitle={i18n.t(outcome.title)}
      headerSubTitle={i18n.t(outcome.text)}
      headerRightButtonProps={closeAction(actions.onNegativeAction)}
      onBackdropPress={actions.onNegativeAction}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t(outcome.button),
        primaryActionButtonType: hasPassed ? BUTTON_TYPE.FLAT_DARKPURPLE : undefined,
        primaryButtonOnPress: actions[outcome.action],
      }}
    />
  );
}
