import { useAppSelector } from '@/core/store/hooks';
import { useProgramToken, useVirtualCardToken } from '@/features/paying/virtualCards/model/programTokenHooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

/** What names the shopper's lasting card to the back end. `vcToken` is empty until there is a card. */
export function useCardTokens(): { programToken: string; vcToken: string } {
  const programToken = useProgramToken(useAppSelector(selectProfile));
  return { programToken, vcToken: useVirtualCardToken(useAppSelector(selectUnderwriting), programToken) };
}
