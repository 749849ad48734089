import { useState } from 'react';
import { selectCanLockCard } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { lockUnlockVCRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { selectCards, selectLoadingCardData } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useCardTokens } from '../model/useCardTokens';
import { useCheckVirtualCardLocked } from '../model/useCopyVirtualCard';
import { isOrderLimitDecline, selectCanPayInFull } from '../model/introductionHelpers';
import { LockVirtualCardModal } from './LockVirtualCardModal';

/** The lock of the lasting card. Locking is confirmed first (`modal`, which the host draws); unlocking isn't. */
export function useCardLock(openedFrom: string) {
  const dispatch = useAppDispatch();
  const tokens = useCardTokens();
  const cards = useAppSelector(selectCards);
  const isLocked = !!useCheckVirtualCardLocked(cards);
  const isLoading = useAppSelector(selectLoadingCardData);
  const [isAsking, setIsAsking] = useState(false);
  const [wanted, setWanted] = useState<boolean>();
  // However the request has ended, the switch goes by the card again.
  if (wanted !== undefined && !isLoading) setWanted(undefined);

  const dispatchVCLockAction = () => {
    dispatch(lockUnlockVCRequest({ card_alive: !isLocked, ...tokens }));
    setWanted(!isLocked);
  };
  const answer = (code: 'lock' | '') => {
    setIsAsking(false);
    if (code === 'lock' && !isLocked) dispatchVCLockAction();
  };

  return {
    value: wanted ?? isLocked,
    disabled: wanted !== undefined || cards.length === 0,
    onPress: () => (isLocked ? dispatchVCLockAction() : setIsAsking(true)),
    modal: isAsking && (
      <LockVirtualCardModal {...tokens} openedFrom={openedFrom} lockModalCallback={answer} />
    ),
  };
}

/** A card that only works because it is paid in full offers no lock. */
export const useIsLockOffered = (): boolean =>
  useAppSelector(
    (state) =>
      selectCanLockCard(state) &&
      !(isOrderLimitDecline(selectUnderwriting(state)) && selectCanPayInFull(state)),
  );
