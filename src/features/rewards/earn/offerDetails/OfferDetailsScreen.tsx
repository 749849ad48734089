/*
 * Shows one offer and takes the shopper through claiming it and then checking in, adding a receipt
 * or giving it back. The state of the claim is held by useHeldClaim; the callbacks of the three
 * requests begin and end it, and the foot, the choice of method and the button for giving back all
 * follow from it. Failures of checking in and giving back aren't copied into state: they are read
 * from the requests' own errors at each render, which is why those errors are reset when the claim
 * changes hands.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { causeOf } from '@/core/http/failureCause';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isUnanswered, statusOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Alert } from '@/components/messages/Alert';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { useRouteParams } from '@/navigation/routes/hooks';
import { OfferExpirationChip } from '../cards/OfferExpirationChip';
import { OfferRedemptionMethod } from '../model/earnConstants';
import { selectUserCoordinates } from '../map/offersQuery';
import { CheckedInModal } from '../offers/CheckedInModal';
import { OfferSuccessModal } from '../offers/OfferSuccessModal';
import type { EarnOffer } from '../model/types';
import { ClaimSheets } from './ClaimSheets';
import { handleDirections } from './directions';
import { HoursView } from './HoursView';
import { logCheckIn } from './offerEvents';
import { OfferBonus } from './OfferBonus';
import { OfferHead } from './OfferHead';
import { useGetCardDetails, useOfferCheckIn, useUnclaimOffer } from './offerHooks';
import { RedemptionMethods } from './RedemptionMethods';
import { StoreMap } from './StoreMap';
import { TermsView } from './TermsView';
import { EARN_TAB, getUpsideOfferFunnel, UPSIDE_OFFER_CLAIM_FLOW } from './upsideFunnels';
import { useClaimFlow } from './useClaimFlow';
import { useHeldClaim } from './useHeldClaim';
import { YourOfferView } from './YourOfferView';

/**
 * Joins what went wrong with the advice for its cause, so the text passed in has to be a sentence
 * of its own.
 */
const failureText = (error: unknown, text: string) => `${text} ${adviceFor(causeOf(error))}`;

/** The time for a claimed offer is up, or it was given up elsewhere. */
const hasRunOut = (error: unknown) => statusOf(error) === http.StatusNotFound;

/**
 * Goes from the special to the general: a claim that is gone, then a request without an answer,
 * then everything else with advice for its cause.
 */
function checkInFailure(error: unknown): string {
  if (hasRunOut(error)) return i18n.t('offerDetails.ranOut');
  // Without an answer nobody knows whether the service took the check-in, so this isn't worded
  // like a refusal.
  if (isUnanswered(error)) return i18n.t('offerDetails.notCheckedInYet');
  return failureText(error, i18n.t('offerDetails.notCheckedIn'));
}

/**
 * A 404 has no text of its own here, unlike in checkInFailure: it takes the general one with the
 * advice for its cause.
 */
const giveBackFailure = (error: unknown) =>
  isUnanswered(error)
    ? i18n.t('offerDetails.notGivenBackYet')
    : failureText(error, i18n.t('offerDetails.notGivenBack'));

/**
 * Logs the page as seen when it mounts and as closed when it unmounts; the first also counts as a
 * step in the claim funnel.
 */
function useSeenEvents(offer: EarnOffer, isClaimed: boolean) {
  // An effect event sees the values of the latest render. An offer opened unclaimed and claimed on
  // this page is therefore logged as seen "unclaimed" and closed "claimed", though the effect
  // isn't run again.
  const log = useEffectEvent((event: 'UpsideOfferDetailsSeen' | 'UpsideOfferDetailsClosed') =>
    GAEventCatalog.EarnTab[event](
      EARN_TAB,
      UPSIDE_OFFER_CLAIM_FLOW,
      offer.uuid,
      isClaimed ? 'claimed' : 'unclaimed',
    ),
  );
  const logStep = useEffectEvent(() =>
    GAEventCatalog.UpsideOffer.UpsideOfferDetailsSeen(getUpsideOfferFunnel(), { uuid: offer.uuid }),
  );
  // The list of dependencies must stay empty: with isClaimed in it, a claim would log the page as
  // closed and seen once more.
  useEffect(() => {
    log('UpsideOfferDetailsSeen');
    logStep();
    return () => log('UpsideOfferDetailsClosed');
  }, []);
}

/** One offer: what it gives, how to earn it, and the two steps that do. */
export function OfferDetailsScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { offer } = useRouteParams<'OfferDetails'>();
  const userCoordinates = useAppSelector(selectUserCoordinates);
  const scrollView = useRef<ScrollView>(null);
  const held = useHeldClaim(offer);
  const [shownModal, setShownModal] = useState<'claimed' | 'checkedIn'>();
  // A missing or empty list becomes the card alone, so that methods[0] exists for the state below.
  const methods = offer.redemptionMethods?.length ? offer.redemptionMethods : [OfferRedemptionMethod.CARD];
  // The choice goes into neither the claim nor the check-in request. It decides whether the foot's
  // button checks in or opens the receipt scanner, and it is logged.
  const [method, setMethod] = useState(methods[0]);
  const cardDetails = useGetCardDetails(held.isClaimed);
  useSeenEvents(offer, held.isClaimed);

  const checkIn = useOfferCheckIn({
    onSuccess() {
      held.end();
      setShownModal('checkedIn');
    },
    // Only a 404 ends the claim here; after other failures it stays held and the shopper can press
    // again. The error outlives the claim, and the unclaimed foot shows it too, or the claim would
    // vanish without a reason.
    onError(error) {
      if (hasRunOut(error)) held.end();
    },
  });
  const claimFlow = useClaimFlow({
    onClaimed() {
      // An error from an earlier claim has to go first, or the foot of the new claim would open
      // with the old failure.
      checkIn.reset();
      held.begin();
      setShownModal('claimed');
    },
    onGiveUp: navigation.goBack,
  });
  // A failure needs no callback: the claim stays held, and the foot reads the reason from
  // unclaim.error.
  const unclaim = useUnclaimOffer({
    onSuccess() {
      // If a check-in failed before the offer was given back, its error would otherwise move on to
      // the unclaimed foot.
      checkIn.reset();
      held.end();
      dispatch(setGlobalSnackBar({ text: i18n.t('offerDetails.givenBack') }));
    },
  });

  const isReceipt = method === OfferRedemptionMethod.RECEIPT;
  const handleOfferCheckIn = () => {
    // Comes before the logging, so a second press during a check-in neither sends nor logs it
    // again.
    if (checkIn.isPending) return;
    logCheckIn(offer, method);
    // With a receipt nothing is sent from here and the claim isn't ended: the scanner gets the
    // offer and the coordinates to go on with.
    if (isReceipt) navigation.navigate('ReceiptScanner', { offer, userCoordinates });
    else void checkIn.mutate({ offer, userCoordinates });
  };

  const store = offer.name ?? i18n.t('offerDetails.theStore');
  const { address, locationCoordinates: place } = offer;
  const notCheckedIn = checkIn.error && checkInFailure(checkIn.error);
  // Without a check-in error the left side is null or undefined, and the failure of giving back
  // gets its turn. If both failed, the check-in's text wins.
  const failure = notCheckedIn ?? (unclaim.error && giveBackFailure(unclaim.error));

  // The map needs the address and the coordinates, the row only the address. An offer with an
  // address but no coordinates thus shows a plain row, with no map, no directions and nothing to
  // press.
  return (
    <>
      <Page
        scrollRef={scrollView}
        fsClass="fs-mask"
        foot={
          held.isClaimed ? (
            <>
              {failure ? <Alert color="error" title={failure} /> : null}
              {held.expiresAt ? <OfferExpirationChip expiresAt={held.expiresAt} isOfferDetailsPage /> : null}
              <PageButton
                title={i18n.t(isReceipt ? 'offerDetails.addReceipt' : 'offerDetails.ivePaid')}
                isLoading={checkIn.isPending}
                onPress={handleOfferCheckIn}
              />
            </>
          ) : (
            <>
              {notCheckedIn ? <Alert color="error" title={notCheckedIn} /> : null}
              <PageButton
                title={i18n.t('offerDetails.claim')}
                isLoading={claimFlow.isClaiming}
                onPress={() => claimFlow.claim(offer)}
              />
            </>
          )
        }
      >
        <OfferHead offer={offer} />
        <YourOfferView
          offer={offer}
          disclaimer={i18n.t('offerDetails.disclaimer')}
          boostBanner={<OfferBonus offers={[offer]} place="upside_offer_details" />}
        />
        <Section title={i18n.t('offerDetails.howToEarn')}>
          <RedemptionMethods
            methods={methods}
            cardDetails={cardDetails}
            chosen={held.isClaimed ? method : undefined}
            onChoose={setMethod}
          />
        </Section>
        {address && place ? <StoreMap offer={offer} place={place} /> : null}
        {address ? (
          <Row
            icon="place"
            title={address}
            value={place && i18n.t('offerDetails.directions')}
            onPress={place && (() => void handleDirections(place))}
          />
        ) : null}
        <HoursView dailyOfferHours={offer.dailyOfferHours} />
        {held.isClaimed && (
          <PageButton
            kind="quiet"
            title={i18n.t('offerDetails.giveBack')}
            isLoading={unclaim.isPending}
            onPress={() => void unclaim.mutate({ offer })}
          />
        )}
        <TermsView offer={offer} scrollViewRef={scrollView} />
      </Page>
      <ClaimSheets flow={claimFlow} />
      <OfferSuccessModal
        isVisible={shownModal === 'claimed'}
        header={i18n.t('offerDetails.claimed')}
        description={i18n.t('offerDetails.claimedText', { store })}
        buttonLabel={i18n.t('offerDetails.gotIt')}
        onClose={() => setShownModal(undefined)}
        onActionButtonPress={() => setShownModal(undefined)}
      />
      <CheckedInModal offer={offer} isVisible={shownModal === 'checkedIn'} />
    </>
  );
}
