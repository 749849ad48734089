/*
 * Runs the sheet's reducer and helpers as plain functions, without a component or a store. States
 * are built by replaying events from the closed sheet, and the checks look at what a reset drops,
 * where the trail leads, which late answers count and which choices are real changes.
 */
import {
  canGoBack,
  changesOf,
  closedSheet,
  type SheetState,
  sheetReducer,
  type VisitEvent,
} from './sheetMachine';

const open = (state = closedSheet) =>
  sheetReducer(state, { type: 'opened', flow: 'set-new-default', component: 'set-default' });
/**
 * Stamps each event with the visit of the state that it meets, so none is late. Tests of lateness
 * call the reducer directly instead.
 */
const play = (state: SheetState, ...events: VisitEvent[]) =>
  events.reduce((now, event) => sheetReducer(now, { ...event, visit: now.visit }), state);
const choices: VisitEvent = {
  type: 'noted',
  notes: { downChoice: 'card', scheduledChoice: null, cardDraft: { pan: '4242424242424242' } },
};
const success = { heading: 'Done' };

test.each<[string, (state: SheetState) => SheetState]>([
  ['closing', (state) => play(state, { type: 'closed' })],
  [
    'opening it anew while it waits for the bank’s sign-in',
    (state) => open(play(state, { type: 'suspended' })),
  ],
])('%s forgets what was chosen and typed', (_way, leave) => {
  const { downChoice, scheduledChoice, cardDraft } = leave(play(open(), choices));
  expect([downChoice, scheduledChoice, cardDraft]).toEqual([undefined, undefined, undefined]);
});

test('the back arrow retraces the steps, but leads to no form that was sent', () => {
  // The trail is now `set-default`, `add-card`; going back cuts it before `add-card`.
  const atAddress = play(
    open(),
    { type: 'stepped', to: 'add-card' },
    { type: 'stepped', to: 'add-new-address' },
  );
  const atCard = play(atAddress, { type: 'wentBack' });
  expect(atCard).toMatchObject({ component: 'add-card', trail: ['set-default'] });
  // Success keeps the trail at `set-default` and leaves the card form out. Stepping there finds it
  // at index 0, so the trail is cut to nothing.
  const done = play(atCard, { type: 'succeeded', success });
  expect(canGoBack(done)).toBe(false);
  expect(play(done, { type: 'stepped', to: 'set-default' })).toMatchObject({ trail: [], success: undefined });
});

test('a late result reopens a closed sheet, and leaves a later visit alone', () => {
  // The visits are 1 when open, 2 when closed and 3 when opened again; the late result carries 1.
  const first = open();
  const late = { type: 'succeeded', success, visit: first.visit } as const;
  const closed = play(first, { type: 'closed' });
  expect(sheetReducer(closed, late)).toMatchObject({ isVisible: true, success });
  const second = open(closed);
  expect(sheetReducer(second, late)).toBe(second);
  expect(sheetReducer(closed, { type: 'stepped', to: 'add-card', visit: first.visit })).toBe(closed);
});

const [card, bank, otherBank] = ['card', 'bank', 'otherBank'].map((token) => ({
  token,
  account_short_id: '1234',
}));
// `toEqual` ignores undefined properties, so `{}` stands for two defaults that stay as they are.
test.each([
  [{}, bank, {}],
  [{ downChoice: 'card', scheduledChoice: 'bank' }, bank, {}],
  [{ scheduledChoice: 'otherBank' }, bank, { scheduled: otherBank }],
  [{ scheduledChoice: null }, bank, { scheduled: null }],
  [{ scheduledChoice: null }, null, {}],
  [{ downChoice: 'removed meanwhile' }, bank, {}],
])('the choices %j beside the default %j change %j', (chosen, scheduled, changes) => {
  expect(changesOf(chosen, [card, bank, otherBank], { down: card, scheduled })).toEqual(changes);
});
