import { useStore } from 'react-redux';
import { useQuery } from '@tanstack/react-query';
import { runAfterInteractions } from '@/platform/interactions';
import { isConflict, sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import type { RootState } from '@/core/store/rootReducer';
import { useChange } from '@/core/store/useChange';
import { statusOf } from '@/core/utils/errors';
import * as api from '../model/earnApi';
import { OFFER_CATEGORY_ALREADY_ACCEPTED } from '../model/earnConstants';
import { offerRefusalOf } from '../errors/offerErrors';
import { askPhone } from '../map/useOffersSearch';
import { useEarnDataLoading } from '../loading/useEarnDataLoading';
import type { EarnOffer, EarnOfferMap, UserCoordinates } from '../model/types';

type OfOffer = { offer: EarnOffer };

type Callbacks<Input> = {
  onSuccess?: (input: Input) => void;
  /** If it got no answer (`isUnanswered`), the step may still have been taken. */
  onError?: (error: Error, input: Input) => void;
};

type Step<Input> = {
  send: (input: Input) => Promise<unknown>;
  /** Told by whether the offer is among the claimed ones. It also leaves them when its time has run out. */
  isDone: (isClaimed: boolean, hasRunOut: boolean) => boolean;
  mayBeRepeat?: (error: unknown) => boolean;
};

/**
 * One step with an offer, which is never taken twice: where its answer is lost, the claimed offers tell what became of
 * it. Afterwards the earn tab loads anew.
 */
function useOfferStep<Input extends OfOffer>(
  name: string,
  { send, isDone, mayBeRepeat = isConflict }: Step<Input>,
  { onSuccess, onError }: Callbacks<Input>,
) {
  const store = useStore<RootState>();
  const { startEarnLoading } = useEarnDataLoading();

  /** Called ahead of the step, as a load of the earn tab may empty the list meanwhile. */
  function prepareLookUp({ offer }: Input) {
    const { region: coordinates, claimedOffers } = store.getState().earnSlice;
    const isIt = ({ uuid }: EarnOfferMap) => uuid === offer.uuid;
    const end = Date.parse(claimedOffers.find(isIt)?.offer_accepted_expires_at ?? offer.offerExpiresAt ?? '');
    return async () => isDone((await api.getClaimedOffers({ coordinates })).some(isIt), !(end > Date.now()));
  }

  return useChange(
    async (input: Input) => {
      const sent = await sendOnce({ send: () => send(input), lookUp: prepareLookUp(input), mayBeRepeat });
      if (sent.kind !== 'done') throw sent.error;
    },
    {
      key: ['offerStep', name],
      onSuccess: (_answer, input) => {
        onSuccess?.(input);
        runAfterInteractions(startEarnLoading);
      },
      onError,
    },
  );
}

export const useClaimOffer = (callbacks: Callbacks<OfOffer>) =>
  useOfferStep(
    'claim',
    {
      send: ({ offer }) => api.claimOffer({ offer_uuid: offer.uuid, location_uuid: offer.locationUuid }),
      isDone: (isClaimed) => isClaimed,
      // "You have one of this kind" can mean this very offer.
      mayBeRepeat: (error) =>
        isConflict(error) || offerRefusalOf(error).code === OFFER_CATEGORY_ALREADY_ACCEPTED,
    },
    callbacks,
  );

export const useUnclaimOffer = (callbacks: Callbacks<OfOffer>) =>
  useOfferStep(
    'unclaim',
    {
      send: ({ offer }) => api.unclaimOffer(offer.uuid),
      isDone: (isClaimed) => !isClaimed,
      mayBeRepeat: (error) => statusOf(error) === http.StatusNotFound,
    },
    callbacks,
  );

const isCheckedIn = (isClaimed: boolean, hasRunOut: boolean) => !isClaimed && !hasRunOut;

type CheckIn = OfOffer & { userCoordinates: UserCoordinates };

/** Since the claim the shopper has gone to the store. Where the phone can't tell, the position of the last load goes. */
export function useOfferCheckIn(callbacks: Callbacks<CheckIn>) {
  const store = useStore<RootState>();
  return useOfferStep<CheckIn>(
    'checkIn',
    {
      async send({ offer, userCoordinates }) {
        const { latitude, longitude } = (await askPhone(store, false)) ?? userCoordinates;
        const { source } = userCoordinates;
        return api.offerCheckIn({
          offer_uuid: offer.uuid,
          user_coordinates: { latitude, longitude, source },
        });
      },
      isDone: isCheckedIn,
    },
    callbacks,
  );
}

type ReceiptCheckIn = OfOffer & { form: FormData };

export const useOfferCheckInReceipt = (callbacks: Callbacks<ReceiptCheckIn>) =>
  useOfferStep<ReceiptCheckIn>(
    'checkIn',
    { send: ({ form }) => api.offerCheckInReceipt(form), isDone: isCheckedIn },
    callbacks,
  );

/** The cards whose payments count. */
export const useGetCardDetails = (isNeeded: boolean) =>
  useQuery({ queryKey: ['linkedOfferCards'], queryFn: api.getCardDetails, enabled: isNeeded }).data;
