import type { BankDraft } from '../useManualBankForm';
import type { CardPrefill } from '../../cardForm/CardPaymentMethodForm';
import type { PaymentMethodAccount } from '../types';
import type { SheetComponent, SheetFlow } from './flowIdConstants';

/** A method as a result names it. One that was just linked isn't in the lists yet. */
export type NamedMethod = Pick<PaymentMethodAccount, 'token' | 'account_short_id'> &
  Partial<Pick<PaymentMethodAccount, 'card_name' | 'institution_name'>>;

export type SuccessContent = {
  heading: string;
  subHeading?: string;
  /** What didn't go through. */
  alertText?: string;
  /** What pays from now on. */
  info?: { downPayment?: string; scheduledPayment?: string };
  /** Its button leads on to this step, instead of ending the sheet. */
  next?: SheetComponent;
  /** Is offered for the scheduled payments. */
  offered?: NamedMethod;
  isCardAddition?: boolean;
};

export type SheetState = {
  /** Counts openings and closings: an answer that comes late must not steer a later visit. */
  visit: number;
  isVisible: boolean;
  flow: SheetFlow;
  component: SheetComponent;
  /** The steps that the back arrow leads through, the latest last. */
  trail: SheetComponent[];
  /** What the sheet acts on. */
  account?: PaymentMethodAccount;
  /** Tokens of the methods picked as new defaults. Missing: it stays as it is. `null`: none is to pay. */
  downChoice?: string;
  scheduledChoice?: string | null;
  /** What was typed, while an address is added, a card scanned or the debit agreement read. */
  cardDraft?: CardPrefill;
  bankDraft?: BankDraft;
  /** Why the last change didn't work. */
  failure?: string;
  success?: SuccessContent;
};

type Notes = Pick<
  SheetState,
  'account' | 'downChoice' | 'scheduledChoice' | 'cardDraft' | 'bankDraft' | 'failure'
>;

/** What happens inside a visit. */
export type VisitEvent =
  /** With `isFinished` the step that is left is no way back. */
  | { type: 'stepped'; to: SheetComponent; isFinished?: boolean; notes?: Notes }
  | { type: 'wentBack'; notes?: Notes }
  | { type: 'noted'; notes: Notes }
  /** Makes room for the scanner or the bank's sign-in, and keeps everything. */
  | { type: 'suspended' }
  | { type: 'succeeded'; success: SuccessContent }
  | { type: 'closed' };

type SheetEvent =
  | { type: 'opened'; flow: SheetFlow; component: SheetComponent; account?: PaymentMethodAccount }
  | (VisitEvent & { visit: number });

export const closedSheet: SheetState = {
  visit: 0,
  isVisible: false,
  flow: 'set-new-default',
  component: 'set-default',
  trail: [],
};

/** The one reset: nothing that was chosen or typed gets past it. */
const reset = ({ visit }: SheetState, kept: Partial<SheetState>): SheetState => ({
  ...closedSheet,
  visit: visit + 1,
  ...kept,
});

function stepTo(state: SheetState, to: SheetComponent, isFinished = false): SheetState {
  const { trail, component } = state;
  const earlier = trail.indexOf(to);
  const way = isFinished || component === 'success-card' || component === to ? trail : [...trail, component];
  return {
    ...state,
    component: to,
    trail: earlier < 0 ? way : trail.slice(0, earlier),
    failure: undefined,
    success: undefined,
  };
}

export function sheetReducer(state: SheetState, event: SheetEvent): SheetState {
  if (event.type === 'opened') {
    const { flow, component, account } = event;
    return reset(state, { isVisible: true, flow, component, account });
  }
  // Who closed the sheet over a running change still learns what came of it.
  const isNews = event.type === 'succeeded' && !state.isVisible;
  if (event.visit !== state.visit && !isNews) return state;

  switch (event.type) {
    case 'stepped':
      return { ...stepTo(state, event.to, event.isFinished), ...event.notes };
    case 'wentBack':
      return { ...stepTo(state, state.trail.at(-1) ?? state.component), ...event.notes };
    case 'noted':
      return { ...state, failure: undefined, ...event.notes };
    case 'suspended':
      return { ...state, isVisible: false };
    case 'succeeded':
      return {
        ...stepTo(state, 'success-card', true),
        isVisible: true,
        cardDraft: undefined,
        bankDraft: undefined,
        success: event.success,
      };
    case 'closed': {
      // These are only kept to be drawn while the sheet slides away.
      const { flow, component, account, success } = state;
      return reset(state, { flow, component, account, success });
    }
  }
}

export const canGoBack = ({ trail, component }: SheetState): boolean =>
  trail.length > 0 && component !== 'success-card';

/** The new defaults. Missing: it stays as it is. `null`: none is to pay. */
export type DefaultChanges<Method = NamedMethod> = { down?: Method; scheduled?: Method | null };

/** The chosen defaults that differ from the present ones. A choice that changes nothing is left out. */
export function changesOf<Method extends NamedMethod>(
  { downChoice, scheduledChoice }: Pick<SheetState, 'downChoice' | 'scheduledChoice'>,
  methods: Method[],
  now: { down?: NamedMethod | null; scheduled?: NamedMethod | null },
): DefaultChanges<Method> {
  const pick = (choice: string | undefined, present?: NamedMethod | null) =>
    choice === present?.token ? undefined : methods.find(({ token }) => token === choice);
  const none = now.scheduled ? null : undefined;
  return {
    down: pick(downChoice, now.down),
    scheduled: scheduledChoice === null ? none : pick(scheduledChoice, now.scheduled),
  };
}
