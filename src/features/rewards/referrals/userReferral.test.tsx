/*
 * Tests the contact helpers as plain functions, then the invitation screen against a test store
 * with a signed-in shopper. The device's side, such as permissions, contacts and opening links, is
 * replaced by spies, while referral requests pass through the store and can be lost or given a set
 * answer. Each screen test starts a new store and stops it afterwards, so no referral state
 * carries over.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { DeviceContact } from '@/platform/contacts';
import * as contacts from '@/platform/contacts';
import * as linking from '@/platform/linking';
import * as permissions from '@/platform/permissions';
import { shopperLeft } from '@/core/store/shopperLeft';
import { getRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseRequests, answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { initialsOf, invitable, searchContacts, textMessageLink } from './contactHelpers';
import { UserReferralView } from './UserReferralView';
import { getUserReferralLinkRequestV2 } from './model/userReferralActions';
import { initialState } from './model/userReferralReducer';

/**
 * Takes any number of phone numbers, also none, which makes a contact that can't be invited.
 */
const person = (givenName: string, familyName: string, ...numbers: string[]): DeviceContact => ({
  recordID: givenName + familyName,
  givenName,
  familyName,
  phoneNumbers: numbers.map((number) => ({ number })),
  emailAddresses: [],
});
/**
 * Not in alphabetical order, so the tests can tell the sorted list from the address book's own.
 * Zoe has two numbers, Ann no family name and Club no number.
 */
const book = [
  person('Zoe', 'Ash', '(415) 555-0117', '415 555 0190'),
  person('Ann', '', '+1 628 555 0164'),
  person('Club', ''),
];
const namesOf = (found: DeviceContact[]) => found.map(({ givenName }) => givenName);

// Each row holds a search, whom `invitable` finds and whom `searchContacts` finds. The search
// keeps its punctuation while the numbers are cut to digits, so "555-0117" isn't in "4155550117"
// and finds nobody. "0117415" is found only where both of Zoe's numbers are joined, as
// "41555501174155550190".
test.each([
  ['', ['Ann', 'Zoe'], ['Zoe', 'Ann', 'Club']],
  ['4155550117', ['Zoe'], ['Zoe']],
  ['555-0117', [], []],
  ['zoe a', ['Zoe'], ['Zoe']],
  // The end of one number and the start of the next.
  ['0117415', [], ['Zoe']],
  ['club', [], []],
])('a search for “%s”', (search, toInvite, toShow) => {
  expect([namesOf(invitable(book, search)), namesOf(searchContacts(book, search))]).toEqual([
    toInvite,
    toShow,
  ]);
});

// The text holds "&" and "?", which would break the link's query if they weren't encoded; they
// become "%26" and "%3F".
test('a text message goes to the digits, and its text survives', () => {
  expect(initialsOf(book[1])).toBe('A');
  expect(textMessageLink('+1 (415) 555-0117', 'a & b?', true)).toBe('sms:14155550117?body=a%20%26%20b%3F');
  expect(textMessageLink('415', 'x', false)).toBe('sms:415&body=x');
});

describe('inviting', () => {
  let app: TestStore;
  beforeEach(async () => {
    app = await startTestStore();
    await app.signIn(phones.ava);
    // Already granted, so the tests get to the contacts without a prompt. The last test replaces
    // this with 'blocked'.
    jest.spyOn(permissions, 'checkPermission').mockResolvedValue('granted');
    jest.spyOn(contacts, 'getAllContacts').mockResolvedValue(book);
  });
  afterEach(() => {
    jest.restoreAllMocks();
    return app.stop();
  });

  test('nobody can be invited before there is a link, and the next shopper has none of it', async () => {
    const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue();
    // Set before rendering, because the screen asks for the link as soon as it opens.
    const mend = loseRequests(/referral-link/);
    renderWithWrappers(<UserReferralView />, app);
    await screen.findByText(/couldn’t load your invitation/);
    expect(screen.queryByText('Share')).toBeNull();
    expect(screen.queryByText('Invite')).toBeNull();
    // The contacts must stay unread while there is no link to send.
    expect(contacts.getAllContacts).not.toHaveBeenCalled();
    mend();

    fireEvent.press(screen.getByText('Try again'));
    fireEvent.press((await screen.findAllByText('Invite'))[0]);
    const { userReferalLink } = app.store.getState().userReferral;
    expect(userReferalLink).toMatch(/invited_by=ava/);
    // The link sits in the body of the text message, so it has to be compared in its encoded form.
    expect(openURL).toHaveBeenCalledWith(expect.stringContaining(encodeURIComponent(userReferalLink)));
    // Zoe's number is on the screen's list by now, but must not have reached the store.
    expect(JSON.stringify(app.store.getState())).not.toContain('555-0117');

    // A shopper who leaves must take link and amounts along, or the next one would send out a
    // stranger's invitation.
    act(() => void app.store.dispatch(shopperLeft()));
    expect(app.store.getState().userReferral).toEqual(initialState);
  });

  test('a friend is promised their own reward, also when the flag that tells them apart comes last', async () => {
    const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue();
    renderWithWrappers(<UserReferralView />, app);
    await screen.findAllByText('Invite');
    // Dispatched after the first invitation is on screen, so the flag arrives once the older call
    // has been answered and the newer one has to follow.
    app.store.dispatch(getRemoteConfigRequest());
    // Pressing earlier could still send the older message, without the friend's own reward.
    await waitFor(() => expect(app.store.getState().userReferral.referreeAmountInCents).toBeGreaterThan(0));
    fireEvent.press((await screen.findAllByText('Invite'))[0]);
    // Decoded first, since the "$" is "%24" in the link.
    expect(decodeURIComponent(openURL.mock.calls[0][0])).toContain('$10');
  });

  test('the explanation leads to the terms, and is closed then', async () => {
    const { navigation } = renderWithWrappers(<UserReferralView />, app, { routes: ['ReferTerms'] });
    fireEvent.press(await screen.findByText('How it works'));
    const sheet = await screen.findByTestId('how-referrals-work');
    fireEvent.press(within(sheet).getByText('View terms'));
    expect(navigation.getCurrentRoute()?.name).toBe('ReferTerms');
    // The sheet has to go once the terms open, so this waits for it to leave the screen.
    await waitFor(() => expect(screen.queryByTestId('how-referrals-work')).not.toBeOnTheScreen());
  });

  // Each row gives the newer call's answer and whether it counts as failed. Missing amounts are
  // fine and become 0, but a missing link or an empty answer is a failure.
  test.each([
    ['without amounts', { referral_link: 'https://a.example' }, false],
    ['without a link', { referral_link: null, referrer_amount_in_cents: 1000 }, true],
    ['that is empty', null, true],
  ])('an invitation %s promises nothing that nobody said', async (_, answer, hasFailed) => {
    const mend = answerWith(/referral-link/, answer);
    app.store.dispatch(getUserReferralLinkRequestV2());
    // Waits for either outcome, since some rows end with a link and others with a failure.
    await waitForState(app, ({ userReferral }) => !!userReferral.userReferalLink || userReferral.hasFailed);
    mend();
    expect(app.store.getState().userReferral).toMatchObject({
      hasFailed,
      referreeAmountInCents: 0,
      minimumPurchaseRequirementAmountInCents: 0,
    });
  });

  test('whoever keeps their contacts to themselves is led to the settings', async () => {
    // A blocked permission can't be asked for again, so the settings are the way left to the
    // shopper.
    jest.spyOn(permissions, 'checkPermission').mockResolvedValue('blocked');
    const openSettings = jest.spyOn(permissions, 'openAppSettings').mockImplementation(() => undefined);
    renderWithWrappers(<UserReferralView />, app);
    fireEvent.press(await screen.findByText('Open settings'));
    await waitFor(() => expect(openSettings).toHaveBeenCalled());
  });
});
