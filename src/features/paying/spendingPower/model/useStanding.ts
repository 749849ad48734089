import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import {
  selectMissedPaymentsStatus,
  selectNumberOfFailedPayments,
} from '@/features/paying/orders/model/orderSelectors';
import { selectPaymentMethodsStatus } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import {
  selectIsBof,
  selectIsProfileMissing,
  selectProfile,
} from '@/features/shopper/profile/model/profileSelectors';
import {
  selectVorplaUp,
  selectVorplaUpStatus,
} from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { selectInitialDataStatus } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

export type Standing = 'loading' | 'failed' | 'onHold' | 'good';

/** Whether each of the answers that decide is there, or has failed to come. */
function selectAnswers(state: RootState): { isThere: boolean; hasFailed: boolean }[] {
  const start = selectInitialDataStatus(state);
  const methods = selectPaymentMethodsStatus(state);
  const missed = selectMissedPaymentsStatus(state);
  return [
    { isThere: !!selectProfile(state), hasFailed: selectIsProfileMissing(state) },
    {
      isThere: !!selectVorplaUp(state),
      hasFailed: !['initial', 'inProgress'].includes(selectVorplaUpStatus(state)),
    },
    { isThere: missed === 'done', hasFailed: missed === 'error' },
    // The start asks for them, unless it fails.
    { isThere: methods === 'done', hasFailed: methods === 'error' || start === 'error' },
  ];
}

function selectStanding(state: RootState, hasAccount: boolean): Standing {
  const missing = hasAccount ? selectAnswers(state).filter(({ isThere }) => !isThere) : [];
  if (missing.length > 0) return missing.some(({ hasFailed }) => hasFailed) ? 'failed' : 'loading';
  return selectIsBof(state) || selectNumberOfFailedPayments(state) > 0 ? 'onHold' : 'good';
}

/**
 * Only a shopper in good standing is shown what they can spend. Whoever is overdue isn't to see an amount, not even for a
 * moment: so whatever has an amount to show asks here. Of a guest there is nothing to find out.
 */
export function useStanding(): Standing {
  const hasAccount = useIsStandardUser();
  return useAppSelector((state) => selectStanding(state, hasAccount));
}

/** What is left to spend, in cents, as long as it may be shown. */
export function useShownSpendingPower(): number | undefined {
  const isShown = useStanding() === 'good';
  return useAppSelector((state) =>
    isShown ? selectProfile(state)?.credit_limit?.available_credit_limit_in_cents : undefined,
  );
}
