/*
 * Takes a claim from the press to its outcome: it asks for an account if need be, logs the press,
 * sends the claim and keeps a refusal for the sheet to show. Success goes to the caller's
 * onClaimed; a failure stays in state until leaveRefusal closes the sheet and picks the way on.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { isUnanswered } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { mapErrorEventType, mapErrorType, offerRefusalOf, type OfferErrorKind } from '../errors/offerErrors';
import type { EarnOffer } from '../model/types';
import { logClaim } from './offerEvents';
import { useClaimOffer } from './offerHooks';
import { UPSIDE_OFFER_CLAIM_FLOW } from './upsideFunnels';

type Options = {
  /**
   * Also called when the answer was lost but the look-up found the offer claimed.
   */
  onClaimed: (offer: EarnOffer) => void;
  /** The service won't have the claim, and names no reason. */
  onGiveUp: () => void;
};

/**
 * mayTryAgain is true when the claim got no answer, so the shopper stays where the button is.
 */
type Refusal = { kind: OfferErrorKind; category: string; mayTryAgain: boolean };

export type ClaimFlow = ReturnType<typeof useClaimFlow>;

/** Claims offers on whichever screen shows them. `ClaimSheets` shows what comes in between. */
export function useClaimFlow({ onClaimed, onGiveUp }: Options) {
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.EARN_TAB });
  /** Stays while its sheet leaves. */
  const [refusal, setRefusal] = useState<Refusal>();
  const [isRefusalShown, setRefusalShown] = useState(false);

  const { mutate, isPending } = useClaimOffer({
    onSuccess: ({ offer }) => onClaimed(offer),
    onError: (error, { offer }) => {
      // One status and code feed both the message for the shopper and the name of the logged
      // event, so the two describe the same refusal.
      const { status, code } = offerRefusalOf(error);
      const kind = mapErrorType(status, code);
      const item = mapErrorEventType(status, code);
      GAEventCatalog.EarnTab.UpsideErrorModalSeen(item, UPSIDE_OFFER_CLAIM_FLOW, offer.uuid, code);
      setRefusal({ kind, category: offer.offerCategory, mayTryAgain: isUnanswered(error) });
      setRefusalShown(true);
    },
  });

  return {
    isClaiming: isPending,
    signInSheet: signIn.sheet,
    refusal,
    isRefusalShown,
    claim(offer: EarnOffer) {
      // This check comes before the log, so a press that only opens the sign-in sheet isn't
      // counted as a claim. The same goes for a press while a claim is pending.
      if (!isStandardUser) return signIn.open();
      if (isPending) return undefined;
      logClaim(offer);
      return void mutate({ offer });
    },
    /** Each reason has its own way on. */
    leaveRefusal() {
      setRefusalShown(false);
      if (!refusal || refusal.mayTryAgain) return;
      const { kind, category } = refusal;
      // A refused offer of category GAS opens the map filtered by ['GAS']; an empty category opens
      // it without a filter.
      if (kind === 'OFFER_NO_LONGER_AVAILABLE')
        navigation.navigate('MapOffers', { selectedCategoryFilters: category ? [category] : [] });
      else if (kind === 'NO_OFFER_AVAILABLE') onGiveUp();
      else navigation.navigate('EarnPage', { scrollUp: true });
    },
  };
}
