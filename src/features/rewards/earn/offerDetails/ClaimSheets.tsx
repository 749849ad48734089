import { OfferErrorModal } from '../errors/OfferErrorModal';
import type { ClaimFlow } from './useClaimFlow';

/** Between the press on "Claim" and the claimed offer: signing in, or why it wasn't claimed. */
export function ClaimSheets({ flow }: { flow: ClaimFlow }) {
  return (
    <>
      {flow.signInSheet}
      <OfferErrorModal
        isVisible={flow.isRefusalShown}
        errorType={flow.refusal?.kind ?? 'NO_OFFER_AVAILABLE'}
        onClose={flow.leaveRefusal}
        onActionButtonPress={flow.leaveRefusal}
      />
    </>
  );
}
