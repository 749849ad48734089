/*
 * Tests the points arithmetic on its own, then redeeming and joining through the store against a
 * test back end. The tests of the second part share `app` and `user_uuid`, which `start` fills in,
 * so each of them has to call it before the other helpers. The helpers dispatch actions and wait
 * for the state to change, as the screens would see it. Lost or refused requests are staged by a
 * pattern and mended once the step that needs them is over.
 */
import { shopperLeft } from '@/core/store/shopperLeft';
import { AlertHelper } from '@/core/utils/alertHelper';
import {
  getRewardThresholdRequest,
  redeemRewardsPointsRequest,
} from '@/features/shopper/profile/model/menuSlice';
import { redeemRewardsPoints } from '@/features/shopper/profile/model/usersApi';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getVorplaSpendsEarningRequest } from '@/features/rewards/spends/model/vorplaSpendActions';
import { NavigationService } from '@/navigation/routes/service';
import { loseAnswers, loseBodies, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { progressOf, redeemableOf } from './model/loyaltyHelpers';
import { getLoyaltyUserRequest, rewardsJoinRequest, rewardsRejoinRequest } from './model/loyaltySlice';

/**
 * 500 points are worth $5. In the first case 1240 points hold two whole steps, so 1000 points and
 * 1000 cents can be redeemed and 240 points stay. The progress would be 2.48 and is capped at 1.
 */
const rate = { points: 500, amount_in_cents: 500 };

// The last two columns are what can be redeemed and the progress. A rate of 0 points has to behave
// like an unknown one, or dividing by it would give Infinity and a full bar.
test.each<[string, number | undefined, typeof rate | undefined, object | undefined, number]>([
  ['enough for two steps', 1240, rate, { points: 1000, cents: 1000 }, 1],
  ['half a step', 250, rate, undefined, 0.5],
  ['points that aren’t known', undefined, rate, undefined, 0],
  ['a rate that isn’t known', 1240, undefined, undefined, 0],
  ['a rate of nothing', 1240, { points: 0, amount_in_cents: 0 }, undefined, 0],
])('redeeming with %s', (_, points, worth, redeemable, progress) => {
  expect([redeemableOf(points, worth), progressOf(points, worth)]).toEqual([redeemable, progress]);
});

describe('with the back end', () => {
  let app: TestStore;
  let user_uuid: string;
  afterEach(() => app.stop());

  const menu = () => app.store.getState().menu;

  async function start(phone: string) {
    app = await startTestStore();
    await app.signIn(phone);
    app.store.dispatch(getProfile());
    await waitForState(app, (state) => !!state.profileManagement.profile);
    user_uuid = app.store.getState().profileManagement.profile!.id!;
  }

  // Loads the balance afresh and returns it in cents. A second call needs the request to move
  // `isAvailableFetching` away from 'done' at once, or it would return the earlier amount.
  async function spendBalance() {
    app.store.dispatch(getVorplaSpendsEarningRequest());
    await waitForState(app, ({ vorplaSpend }) => vorplaSpend.isAvailableFetching === 'done');
    return app.store.getState().vorplaSpend.totalAvailableSpendsInCents;
  }

  async function loadPoints() {
    app.store.dispatch(getLoyaltyUserRequest({ user_uuid }));
    app.store.dispatch(getRewardThresholdRequest());
    await waitForState(app, (state) => !!state.menu.loyaltyUser && !!state.menu.rewardThreshold);
  }

  // Returns the balance and the points from before, to compare with afterwards. The points are
  // loaded first because `held` is read from them.
  async function redeem() {
    await loadPoints();
    const before = await spendBalance();
    const held = menu().loyaltyUser!.points!;
    app.store.dispatch(redeemRewardsPointsRequest({ points: 500 }));
    // Follows before the first can be answered, as a double press would.
    app.store.dispatch(redeemRewardsPointsRequest({ points: 500 }));
    await waitForState(app, (state) => !state.menu.isRedeemingRewardsPoints);
    return { before, held };
  }

  const REDEEM = /POST .*redeem/;

  test.each([
    ['an answer', () => undefined],
    ['a lost answer', () => loseAnswers(REDEEM)],
    ['an answer without a body', () => loseBodies(REDEEM)],
  ])('points become spend balance once, after two presses and %s', async (_, breakLine) => {
    await start(phones.ava);
    // Undefined in the case that breaks nothing, hence the optional call below.
    const mend = breakLine();
    const { before, held } = await redeem();
    mend?.();
    // One redemption takes 500 points and adds 500 cents. Had the second press counted as well,
    // points and balance would each have moved by 1000.
    expect(menu().redemption).toEqual({ points: held - 500, amount_in_cents: 500 });
    expect(app.store.getState().snackBarGlobalSlice.props.text).toBe('$5 is now in your Vorpla Spend');
    expect(await spendBalance()).toBe(before + 500);
    // Two slices hold a loyalty user, and both have to be emptied when the shopper leaves, or the
    // next one would find it there.
    app.store.dispatch(shopperLeft());
    expect([menu().loyaltyUser, app.store.getState().loyalty.LoyaltyUser]).toEqual([undefined, undefined]);
  });

  test('a refusal leaves the points; while nothing is known of them, none can be redeemed', async () => {
    await start(phones.ava);
    let mend = loseRequests(REDEEM, 422);
    const { held } = await redeem();
    mend();
    expect([menu().redemptionFailure, menu().loyaltyUser?.points]).toEqual(['refused', held]);

    // With the answers lost, nobody can tell whether the points were taken. They become unknown
    // instead of keeping the old figure, as they did after the refusal, so nothing can be redeemed
    // on a doubtful number.
    mend = loseAnswers(/loyalty/);
    app.store.dispatch(redeemRewardsPointsRequest({ points: 500 }));
    await waitForState(app, (state) => !state.menu.isRedeemingRewardsPoints);
    mend();
    expect([menu().redemptionFailure, menu().loyaltyUser?.points]).toEqual(['unconfirmed', undefined]);
  });

  // `told` lists all the expected alerts, so the empty list means that none was shown to who is
  // still on the page.
  test.each([
    ['is still there reads it there', 'Rewards', []],
    ['has left the page hears of it', 'Menu', [['error', 'We couldn’t redeem your points.', '']]],
  ])('after a refusal, who %s', async (_, name, told) => {
    await start(phones.ava);
    const show = jest.spyOn(AlertHelper, 'show').mockImplementation(() => undefined);
    // Set before redeeming, because the refusal is handled according to the route the shopper is
    // on by then. It isn't part of the store, so it is cleared by hand.
    NavigationService.setCurrentState({ routes: [{ name }] });
    const mend = loseRequests(REDEEM, 422);
    await redeem();
    mend();
    NavigationService.setCurrentState(undefined);
    expect(show.mock.calls).toEqual(told);
    show.mockRestore();
  });

  test('what another tab has redeemed is gone here too, and has become spend balance', async () => {
    await start(phones.ava);
    const before = await spendBalance();
    await loadPoints();
    // Goes past the store, which therefore still holds the old points when it sends its own
    // redemption.
    await redeemRewardsPoints(500);
    app.store.dispatch(redeemRewardsPointsRequest({ points: 500 }));
    await waitForState(app, (state) => state.menu.redemptionFailure === 'refused');
    // The test asks for neither the balance nor the points again, so the refusal itself has to set
    // off both loads.
    await waitForState(app, (state) => state.vorplaSpend.totalAvailableSpendsInCents === before + 500);
    await waitForState(app, (state) => state.menu.loyaltyUser!.points! < 500);
  });

  test.each([
    ['joins', phones.ben, rewardsJoinRequest, /You’re in/],
    ['comes back', phones.chloe, rewardsRejoinRequest, /You’re in/],
    ['is a member already', phones.ava, rewardsJoinRequest, /already a member/],
  ])('whoever %s is told so once', async (_, phone, request, told) => {
    await start(phone);
    const show = jest.spyOn(AlertHelper, 'show').mockImplementation(() => undefined);
    app.store.dispatch(request({ user_uuid }));
    app.store.dispatch(request({ user_uuid }));
    await waitForState(app, (state) => !state.loyalty.isJoining);
    // Comparing the whole list of calls shows that the second request was dropped: had it been
    // sent too, there would be a second alert.
    expect(show.mock.calls).toEqual([['success', expect.stringMatching(told), '']]);
    show.mockRestore();
    // Asks the back end again, so that the membership rests on its answer and not just on the
    // alert.
    app.store.dispatch(getLoyaltyUserRequest({ user_uuid }));
    await waitForState(app, (state) => !!state.menu.loyaltyUser?.active);
  });
});
