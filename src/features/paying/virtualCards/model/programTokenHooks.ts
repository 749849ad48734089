import type { ShopperProfile } from '@/features/shopper/profile/model/types';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import { ProgramToken } from './cardConstants';
import { findVirtualCardToken } from './virtualCardHelpers';

/** The shopper's card programme. Whoever has none of their own is in the general one. */
export const useProgramToken = (profile: ShopperProfile | null | undefined): string =>
  profile?.program_token || ProgramToken.Visa;

export const useVirtualCardToken = (
  underwriting: Underwriting | null | undefined,
  programToken: string,
): string => findVirtualCardToken(underwriting, programToken);
