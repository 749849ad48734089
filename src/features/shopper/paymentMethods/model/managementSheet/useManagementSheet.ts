/*
 * Joins the sheet's reducer to the store's payment methods and to the requests that change them.
 * Choices are only noted in the reducer; on each render they are compared with the present
 * defaults, and the resulting `changes` are what a step can hand to `saveDefaults`. A change runs
 * through `run`, then reports back as an event that moves the sheet to its success step or leaves
 * a failure on the present one. Refusals are stored in the app's state instead, so they are
 * cleared separately on opening and closing.
 */
import { useReducer } from 'react';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { latestFailureCause } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import {
  clearRemoveDefaultScheduledPaymentMethodStatus,
  clearRemovePaymentMethodFailureErrorMessage,
} from '../paymentMethodActions';
import { isCardAccount } from '../paymentMethodHelpers';
import {
  selectAvailableDownPaymentMethods,
  selectAvailableSchedPaymentMethods,
  selectBanks,
  selectDefaultMethod,
  selectDownDefaultMethod,
} from '../paymentMethodSelectors';
import type { PaymentMethodAccount } from '../types';
import type { SheetComponent, SheetFlow } from './flowIdConstants';
import { changeDefaults, deleteMethod } from './methodChanges';
import {
  changesOf,
  closedSheet,
  type DefaultChanges,
  type NamedMethod,
  sheetReducer,
  type SuccessContent,
  type VisitEvent,
} from './sheetMachine';
import { defaultsChanged, replacedAndDeleted } from './successTexts';

type Saving = {
  /** What the shopper is told, in place of the usual. */
  describe?: (done: DefaultChanges) => SuccessContent | Promise<SuccessContent>;
  /**
   * Called after the success step is set, also when only one of two defaults was changed.
   */
  onSaved?: () => void;
};

/** The sheet's state, what its choices come to, and the changes that it sends: one at a time. */
export function useManagementSheet() {
  const dispatch = useAppDispatch();
  const isLateSaver = useLateSaverFeeUI();
  const [state, handle] = useReducer(sheetReducer, closedSheet);
  const { isBusy, run } = useOneAtATime();
  const down = useAppSelector(selectDownDefaultMethod);
  const scheduled = useAppSelector(selectDefaultMethod);
  const banks = useAppSelector(selectBanks);
  const forDown = useAppSelector(selectAvailableDownPaymentMethods);
  const forScheduled = useAppSelector(selectAvailableSchedPaymentMethods);

  // The visit is the one of the render that created this function. A request begun in visit 3 thus
  // still reports as visit 3 after the sheet was closed, which is how the reducer recognises a
  // late answer.
  const send = (event: VisitEvent) => handle({ ...event, visit: state.visit });
  const succeed = (success: SuccessContent) => send({ type: 'succeeded', success });
  const forgetRefusals = () => {
    dispatch(clearRemoveDefaultScheduledPaymentMethodStatus());
    dispatch(clearRemovePaymentMethodFailureErrorMessage());
  };

  const saveDefaults = (wanted: DefaultChanges, { describe, onSaved }: Saving = {}) =>
    run(async () => {
      // `done` and `failed` can both be present, when one default was set and the other wasn't.
      // That counts as a success with an alert.
      const { done, failed } = await changeDefaults(dispatch, wanted);
      if (!done) {
        // A confirmation would show the stored refusal beside the sheet's own message, and hide its button.
        forgetRefusals();
        const failure = `${i18n.t('managementSheet.nothingChanged')} ${adviceFor(latestFailureCause())}`;
        return send({ type: 'noted', notes: { failure } });
      }
      // A description may itself send a request, so it is awaited inside the same run, before the
      // success step appears.
      succeed(describe ? await describe(done) : defaultsChanged(done, isLateSaver, failed));
      onSaved?.();
      if (isLateSaver) GAEventCatalog.LateSaverFee.SetNewDefaultModal.Successful();
    });

  // The second design pays the later instalments from bank accounts only.
  const scheduledCandidates = isLateSaver ? banks : [...banks, ...forScheduled.filter(isCardAccount)];
  // A bank can be in both lists. That does no harm, as the first method with the chosen token is
  // taken.
  const changes = changesOf(state, [...forDown, ...scheduledCandidates], { down, scheduled });

  // A scheduled change of `null` counts as a change and selects no method. That is why
  // `selectedScheduled` tests for undefined first: `??` alone would bring the present default
  // back.
  return {
    ...state,
    isBusy,
    isLateSaver,
    changes,
    hasChanges: !!changes.down || changes.scheduled !== undefined,
    downCandidates: forDown.filter(({ token }) => token !== down?.token),
    scheduledCandidates: scheduledCandidates.filter(({ token }) => token !== scheduled?.token),
    /** What would pay if the shopper went on now. */
    selectedDown: changes.down ?? down,
    selectedScheduled: (changes.scheduled === undefined ? scheduled : changes.scheduled) ?? undefined,
    send,
    succeed,
    saveDefaults,
    // An opening carries no visit, so it is accepted whatever state the sheet is in, and starts a
    // new visit.
    open(flow: SheetFlow, component: SheetComponent, account?: PaymentMethodAccount | null) {
      forgetRefusals();
      handle({ type: 'opened', flow, component, account: account ?? undefined });
    },
    show: (to: SheetComponent) => send({ type: 'stepped', to }),
    goBack: () => send({ type: 'wentBack' }),
    close() {
      send({ type: 'closed' });
      forgetRefusals();
    },
    chooseDown: ({ token }: PaymentMethodAccount) => send({ type: 'noted', notes: { downChoice: token } }),
    // Called without a method it notes `null`, so that nothing is to pay; undefined would mean no
    // choice was made.
    chooseScheduled: (method?: PaymentMethodAccount) =>
      send({ type: 'noted', notes: { scheduledChoice: method?.token ?? null } }),
    /** The old default only goes once the new one stands. */
    replaceAndDelete: (wanted: DefaultChanges, old: NamedMethod) =>
      saveDefaults(wanted, {
        // If nothing could be changed, `saveDefaults` returns before it describes anything, so the
        // old method isn't deleted.
        describe: async (done) => replacedAndDeleted(done, old, await deleteMethod(dispatch, old)),
      }),
    /** A refusal is kept in the app's state, where the confirmation reads it. */
    deleteDefault: (method: NamedMethod, success: SuccessContent, onDeleted: () => void) =>
      run(async () => {
        // Any answer is a refusal. The sheet then stays on its step, and neither `success` nor
        // `onDeleted` is used.
        if (await deleteMethod(dispatch, method)) return;
        succeed(success);
        onDeleted();
        GAEventCatalog.LateSaverFee.SetNewDefaultModal.Successful();
      }),
  };
}

/**
 * Derived from the hook, so the steps see a new member as soon as it is returned there.
 */
export type ManagementSheetHandle = ReturnType<typeof useManagementSheet>;
export type StepProps = { sheet: ManagementSheetHandle };
