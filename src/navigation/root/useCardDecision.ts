/*
 * Asks the back end for what decides about the card, once a standard account's first data is
 * complete, and asks again after a failure. The answers aren't returned: they go to the store,
 * where `useShowVorplaCard.ts` reads several of them.
 */
import { useEffect } from 'react';
import { ConfigMap } from '@/core/config/configMap';
import { useIsStandardUser, usePlaidIdentityFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import {
  retrieveUserCPMRequest,
  vorplaCardDetailsRequest,
} from '@/features/paying/virtualCards/model/inStoreActions';
import { selectHasCardFailed } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { getPlaidIdentityStatusRequest } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  selectFirstDataRequestComplete,
  selectOnDemandStatus,
  selectUnderwritingStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { getOnDemandRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useRetryWhenBack } from '../hooks/useRetryWhenBack';

/** Whether a shopper gets the card tab, and which card, hangs on these answers. So does a press on a store. */
export function useCardDecision(): void {
  const dispatch = useAppDispatch();
  const hasAccount = useIsStandardUser();
  // The id doubles as the signal to start: it stays undefined for a guest or while the first data
  // is loading, and the effects below do nothing until it appears.
  const userId = useAppSelector((state) =>
    hasAccount && selectFirstDataRequestComplete(state) ? selectShopperId(state) : undefined,
  );
  const checksIdentity = usePlaidIdentityFeature();
  // One failure among the three is enough to repeat the whole set, including requests that
  // succeeded.
  const hasFailed = useAppSelector(
    (state) =>
      selectHasCardFailed(state) ||
      [selectUnderwritingStatus(state), selectOnDemandStatus(state)].includes('error'),
  );

  useEffect(() => {
    if (userId) askAboutCard(dispatch, userId);
  }, [dispatch, userId]);
  // Kept apart from the card's effect, so that an identity flag which arrives late doesn't send
  // the card requests a second time.
  useEffect(() => {
    if (userId && checksIdentity) dispatch(getPlaidIdentityStatusRequest());
  }, [checksIdentity, dispatch, userId]);
  useRetryWhenBack(hasFailed, () => userId && askAboutCard(dispatch, userId));
}

function askAboutCard(dispatch: ReturnType<typeof useAppDispatch>, userId: string | number): void {
  const { vorplaCardEnabled, vcOnDemandEnabled } = ConfigMap.getCurrent().toggles;
  // This toggle rules over the other: with it off nothing is sent, even if `vcOnDemandEnabled` is
  // on.
  if (!vorplaCardEnabled) return;
  dispatch(getUnderwriting());
  dispatch(retrieveUserCPMRequest());
  dispatch(vorplaCardDetailsRequest());
  if (vcOnDemandEnabled) dispatch(getOnDemandRemoteConfigRequest(userId));
}
