/*
 * Runs the steps of one earn tab load in a fixed order and writes their results to the store. Each
 * step reads what earlier ones left in `earnSlice`, so nothing is passed between them. Most
 * requests are only dispatched and answered elsewhere; the network position and the enrolment are
 * awaited by polling the state. The load owns the tab while `runningLoad` holds its number, which
 * is checked after each wait.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { getCurrentPosition } from '@/platform/location';
import { checkPermission } from '@/platform/permissions';
import { ConfigMap } from '@/core/config/configMap';
import { isCurrentStage, Stage } from '@/core/config/stage';
import type { RootState } from '@/core/store/rootReducer';
import {
  getGuestSpendSummaryRequest,
  getVorplaSpendsEarningRequest,
} from '@/features/rewards/spends/model/vorplaSpendActions';
import {
  INITAL_METERS_FETCH,
  isKnownPosition,
  LatLngSource,
  STAGING_LOCATION_LATITUDE,
  STAGING_LOCATION_LONGITUDE,
} from '../model/earnConstants';
import { selectOffersQuery } from '../map/offersQuery';
import * as earn from '../model/earnSlice';
import type { OffersQuery } from '../model/types';

export type ShopperKind = { isStandardUser: boolean; isGuest: boolean; isCanadian: boolean };

/**
 * A condition is checked before the first pause and then about every 100 ms, so one met after 250
 * ms is noticed at about 300.
 */
const POLL_MS = 100;
/**
 * Shared by all instances. It is raised before use, so the first run is 1 and 0 stays free for "no
 * load".
 */
let newestRun = 0;

/**
 * One load of the earn tab: where the shopper is, then what is on offer there. It waits for the position and the enrolment
 * only. A newer load, or a sign-out, ends it: what follows would be somebody else's.
 */
export class EarnLoadingOrchestrator {
  private readonly config = { customRadius: INITAL_METERS_FETCH, desiredOfferCount: 10 };
  /**
   * Taken once per instance, so each load needs a new orchestrator: two loads on the same one
   * would share a number and couldn't notice each other.
   */
  private readonly run = ++newestRun;

  constructor(
    private readonly dispatch: Dispatch,
    private readonly getState: () => RootState,
  ) {}

  /**
   * Read anew on each access, since the state changes while a step waits.
   */
  private get earn() {
    return this.getState().earnSlice;
  }

  private get isOvertaken() {
    return this.earn.runningLoad !== this.run;
  }

  async loadEarnData({ isStandardUser, isGuest, isCanadian }: ShopperKind): Promise<void> {
    // Leaves before the load is announced, so the state stays untouched and a running load isn't
    // overtaken.
    if (isCanadian) return;
    this.dispatch(earn.earnLoadBegan(this.run));
    // The order matters: the permission decides how the position is found, and both the position
    // and the enrolment must be known before offers are requested.
    const steps = [
      () => this.cleanUpState(),
      // What was earned stands on top of the page, and needs no position.
      () => this.loadUserData(isGuest),
      () => this.checkPermissions(),
      () => this.getLocation(),
      () => this.handleOnboarding(isStandardUser),
      () => this.loadOffers(isStandardUser),
      () => this.loadCategories(),
    ];
    try {
      for (const step of steps) {
        await step();
        if (this.isOvertaken) return;
      }
    } finally {
      // Runs after a failure and after being overtaken, too. The run number goes along to say
      // which load has ended.
      this.dispatch(earn.earnLoadEnded(this.run));
    }
  }

  cleanUpState(): void {
    this.dispatch(earn.clearClaimedOffers());
    this.dispatch(earn.clearLandingOffers());
    this.dispatch(earn.clearLandingPageError());
    this.dispatch(earn.clearIpDetails());
  }

  async checkPermissions(): Promise<void> {
    const status = await checkPermission('locationWhenInUse');
    // The shopper may have left while the permission was checked, and the loop looks only after
    // the whole step; each write that follows a wait therefore checks for itself.
    if (!this.isOvertaken) this.dispatch(earn.setStatusPermission(status));
  }

  async getLocation(): Promise<void> {
    // Without the permission the phone isn't asked at all. A refusal or a failed fix both lead on
    // to the position by network address.
    if (this.earn.statusPermission === 'granted' && (await this.getCurrentPosition())) return;
    if (this.isOvertaken) return;
    this.dispatch(earn.getIpDetailsRequest());
    await this.waitForIpDetails();
  }

  /** Whether the phone knows where it is. */
  private async getCurrentPosition(): Promise<boolean> {
    try {
      const position = await getCurrentPosition({ highAccuracy: true, timeout: 15_000, maximumAge: 10_000 });
      if (!this.isOvertaken) this.dispatch(earn.setUpdateRegion(position));
      // True even if the load was overtaken meanwhile: there was a fix, and no other lookup should
      // start.
      return true;
    } catch {
      // No fix, as in a basement: the network's address tells the neighbourhood.
      return false;
    }
  }

  private async waitForIpDetails(): Promise<void> {
    // An error ends the wait as well. Without coordinates the region is left as it is, and
    // `loadOffers` decides what can be asked without one. The comparison is with undefined because
    // 0 is a valid coordinate.
    await this.waitUntil(() => ['done', 'error'].includes(this.earn.ipDetailsRequestStatus));
    const { latitude, longitude } = this.earn.ipDetails ?? {};
    if (this.isOvertaken || latitude === undefined || longitude === undefined) return;
    this.dispatch(earn.setUpdateRegion({ latitude, longitude }));
  }

  loadUserData(isGuest: boolean): void {
    this.dispatch(isGuest ? getGuestSpendSummaryRequest() : getVorplaSpendsEarningRequest());
    this.dispatch(earn.getEarningsBreakdownRequest());
  }

  async handleOnboarding(isStandardUser: boolean): Promise<void> {
    // Enrolment is skipped for those who aren't standard users, for those already enrolled, and
    // outside the US.
    if (!isStandardUser || this.earn.upsideOnboardSuccess || !ConfigMap.isUserUS()) return;
    this.dispatch(earn.onboardUserToUpsideRequest());
    // A failure ends the wait too; `loadOffers` then finds `upsideOnboardSuccess` false and sends
    // nothing for a standard user.
    await this.waitUntil(
      () => !this.earn.isOnboarding && (this.earn.upsideOnboardSuccess || this.earn.landingPageError),
    );
  }

  loadOffers(isStandardUser: boolean): void {
    const { region, statusPermission, upsideOnboardSuccess, mapArea } = this.earn;
    // A standard user needs the enrolment; anyone else needs only to be in the US.
    if (isStandardUser ? !upsideOnboardSuccess : !ConfigMap.isUserUS()) return;
    const source = statusPermission === 'granted' ? LatLngSource.GEO_LOCATION : LatLngSource.GEO_IP;
    const centre = isCurrentStage(Stage.PRODUCTION)
      ? region
      : { latitude: STAGING_LOCATION_LATITUDE, longitude: STAGING_LOCATION_LONGITUDE };
    // Outside production the search is centred on the staging place, while `user_location` keeps
    // the shopper's real region.
    const query: OffersQuery = {
      location: { ...centre, source },
      user_location: { ...region, source },
      radius: this.config.customRadius,
      offerCategories: [],
    };
    // Offers around nowhere in particular would be shown as near the shopper.
    const isLocated = isKnownPosition(region);
    if (isLocated) {
      const { desiredOfferCount } = this.config;
      this.dispatch(earn.getLandingOffersRequest({ data: { ...query, desiredOfferCount } }));
    }
    // Asked even without a known position, so that claimed offers still appear.
    this.dispatch(earn.getClaimedOffersRequest({ data: { coordinates: region } }));
    // An area the shopper has chosen on the map is kept, and works without a position. Otherwise
    // the map uses the landing query, or asks nothing when `isLocated` is false.
    const onMap = mapArea
      ? selectOffersQuery(this.getState(), mapArea.centre, mapArea.radius)
      : isLocated && query;
    if (onMap) this.dispatch(earn.getMapOffersRequest({ data: onMap }));
  }

  loadCategories(): void {
    if (this.earn.upsideOnboardSuccess) this.dispatch(earn.getOfferCategoriesRequest());
  }

  /** Ends too when the load is overtaken. */
  private async waitUntil(isDone: () => boolean): Promise<void> {
    // There is no time limit here: the loop ends when the condition holds or the load is
    // overtaken.
    while (!this.isOvertaken && !isDone()) await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
}
