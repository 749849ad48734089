/*
 * Checks copying, locking and the choice of artwork, mostly by rendering cards over a real store
 * with only the clipboard mocked. `show` builds a new store for each card, so no state passes from
 * one test to the next. The clipboard mock is shared by the whole file, and its calls are
 * therefore cleared before each test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { setString } from '@/platform/clipboard';
import { createStore } from '@/core/store/store';
import { addStoresFromExternalSource } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import {
  useCheckVirtualCardLocked,
  useCopyVirtualCardValidThruOnPress,
} from '@/features/paying/cardTab/model/useCopyVirtualCard';
import { ProgramToken } from '../model/cardConstants';
import { lockUnlockVCRequest } from '../model/inStoreActions';
import type { CardEntry, VirtualCardPurchaseRequest } from '../model/types';
import { SingleUseVirtualCard } from './SingleUseVirtualCard';
import { VorplaVirtualCard } from './VorplaVirtualCard';
import { chooseLook } from './VorplaVirtualCardImage';

// Resolves at once, as a copy that worked would, so that the callbacks after copying get their
// turn.
jest.mock('@/platform/clipboard', () => ({ setString: jest.fn(() => Promise.resolve()) }));

/**
 * The spy records actions but still lets them through. Tests that read the state or add stores
 * depend on that.
 */
const show = (element: ReactElement) => {
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch');
  render(<Provider store={store}>{element}</Provider>);
  return { store, dispatch };
};
beforeEach(() => jest.mocked(setString).mockClear());

const number = '4000 0012 3456 2048';
/**
 * The date has a slash here, while `entry` below stores '1230'. The difference shows which of the
 * two was copied.
 */
const face = {
  cardNumber: number,
  securityCode: '987',
  validThru: '12/30',
  programToken: ProgramToken.Visa,
  vcToken: 'card',
};

test('a field is copied by a long press, unless that is off', async () => {
  const onCopied = jest.fn();
  show(<VorplaVirtualCard {...face} onCopiedCardNumber={onCopied} />);
  fireEvent(screen.getByText(number), 'longPress');
  // The callback comes after the asynchronous clipboard call, so it has to be waited for.
  await waitFor(() => expect(onCopied).toHaveBeenCalledTimes(1));
  expect(setString).toHaveBeenCalledWith(number);

  // Takes the first card away, so the number on the screen belongs to the card with copying off.
  screen.unmount();
  show(<VorplaVirtualCard {...face} disableCopyVC onCopiedCardNumber={onCopied} />);
  fireEvent(screen.getByText(number), 'longPress');
  // The one call is still that of the first card; the mock isn't cleared within a test.
  expect(setString).toHaveBeenCalledTimes(1);
});

// Looks for the data in the rendered tree, so an overlay that merely covered it wouldn't pass.
test('a locked card hides its data and can be unlocked', () => {
  const { dispatch } = show(<VorplaVirtualCard {...face} isVirtualCardLocked />);
  expect(screen.queryByText(number)).toBeNull();
  expect(screen.queryByText('987')).toBeNull();
  // `card_alive` is expected to be false because it tells the card's state before unlocking.
  fireEvent.press(screen.getByText('Unlock card'));
  expect(dispatch).toHaveBeenCalledWith(
    lockUnlockVCRequest({ card_alive: false, programToken: ProgramToken.Visa, vcToken: 'card' }),
  );
});

// Each case is locked and adds one more reason that must keep the button away.
test.each([
  ['reported', { isVirtualCardLocked: true, isVirtualCardReported: true }],
  ['loading', { isVirtualCardLocked: true, isLoading: true }],
  ['without its details', { isVirtualCardLocked: true, hideCardDetails: true }],
])('a card that is %s offers no unlocking', (_, state) => {
  show(<VorplaVirtualCard {...face} {...state} />);
  expect(screen.queryByText('Unlock card')).toBeNull();
});

/**
 * Only the fields that these tests need are filled in, hence the cast.
 */
const entry = (state: string) =>
  ({
    virtual_card: { state, card_holder_data: { pan: '4000', cvv: '987', expiration_date: '1230' } },
  }) as CardEntry;

// One active card is enough to count as unlocked. An empty list is locked, while undefined, with
// no list at all, stays undefined and so is neither.
test.each([
  [undefined, undefined],
  [[], true],
  [[entry('ACTIVE'), entry('SUSPENDED')], false],
  [[entry('SUSPENDED')], true],
])('whether %j is locked', (cards, isLocked) => {
  // Called outside a component, which works only as long as this function uses no React hook
  // inside.
  expect(useCheckVirtualCardLocked(cards)).toBe(isLocked);
});

/**
 * Gives the copy hook a component under the provider to run in, and ties it to the date's long
 * press through the callback.
 */
function CopyButton({ cards }: { cards?: CardEntry[] }) {
  const copy = useCopyVirtualCardValidThruOnPress(cards);
  return <VorplaVirtualCard {...face} onCopiedValidThrough={copy} />;
}

// The last column lists what reaches the clipboard in order: first the text of the field itself,
// then the stored date, which only an active card adds.
test.each([
  ['an active card', [entry('ACTIVE')], ['12/30', '1230']],
  ['a locked card', [entry('SUSPENDED')], ['12/30']],
  ['no card', [], ['12/30']],
])('the stored date of %s', async (_, cards, copied) => {
  const { store } = show(<CopyButton cards={cards} />);
  fireEvent(screen.getByText('12/30'), 'longPress');
  // `flat` turns the argument lists of the calls into one list, so an extra or missing copy fails
  // as well as a wrong one.
  await waitFor(() => expect(jest.mocked(setString).mock.calls.flat()).toEqual(copied));
  await waitFor(() =>
    expect(store.getState().snackBarSlice.toastMessage).toBe(copied[1] ? 'Expiration date copied' : ''),
  );
});

// The columns are the card, whether the in-store feature is on, whether the user is Canadian, and
// the expected look. The fifth row shows that multi-use wins over the token.
test.each([
  [{ isSingleUseCard: true }, true, true, 'singleUseCanada'],
  [{ isSingleUseCard: true }, true, false, 'singleUseWithoutLogo'],
  [{ isSingleUseCard: true, isAnyUsageType: true }, true, false, 'singleUse'],
  [{ isSingleUseCard: true }, false, false, 'singleUse'],
  [{ isMultiUseCard: true, programToken: ProgramToken.Target }, true, false, 'multiUse'],
  [{ programToken: ProgramToken.Target }, true, false, 'mastercard'],
  [{ programToken: ProgramToken.Visa }, true, true, 'visa'],
])('artwork of %j', (card, isInStoreOn, isCanadian, look) => {
  expect(chooseLook(card, isInStoreOn, isCanadian)).toBe(look);
});

// Needs the in-store feature on, since only the white pill holds a logo. The in-store card has a
// store as well but must not show it.
test.each([
  ['online', true],
  ['in_store', false],
])('a single-use card for %s shows the logo of its store: %s', (usage, isShown) => {
  const cardInfo = {
    virtual_card: { display_usage_type: usage },
    purchase_request: { merchant_association: { display_merchant_uuid: 'tinker' } },
  } as VirtualCardPurchaseRequest;
  // Rendered before the directory knows the store, so the test also covers a logo that turns up
  // later.
  const { store } = show(
    <SingleUseVirtualCard isAnimatedView cardInfo={cardInfo} isInstoreSingleUseCard={usage === 'in_store'} />,
  );
  const tinkerTown = { id: 7, name: 'Tinker Town', merchant_uuid: 'tinker' } as Store;
  // `void` keeps the callback from returning the result of the dispatch, which `act` might
  // otherwise take for a promise to wait on.
  act(() => void store.dispatch(addStoresFromExternalSource([tinkerTown])));
  // 'T' is the first letter of the store's name and stands for its logo here.
  expect(screen.queryAllByText('T')).toHaveLength(isShown ? 1 : 0);
});
