/*
 * Decides which step of the amounts panel is in front. `openPanel` gives the first state, and the
 * reducer derives each later one from an event. It copies the panel every time, so the selected
 * amount and the typed cents outlive a change of step until they are replaced.
 */
import type { PurchaseRequest } from '@/features/paying/virtualCards/model/types';

type PanelStep =
  | 'pre_auth_spending_virtualCard'
  | 'on_demand_v2_single_use_card_learn_more'
  | 'on_demand_v2_multi_use_card_learn_more'
  | 'split_payment_intro_virtualCard'
  | 'split_payment_steps_virtualCard'
  | 'use_virtualCard_at_checkout'
  | 'cancel_amount'
  | 'view_amount_details';

/** `selected` is the approved amount that was pressed last; `typed` outlasts a look at the explainers. */
export type Panel = { step: PanelStep; selected?: PurchaseRequest; typed?: number };

type PanelEvent =
  | { type: 'askForAmount' | 'showCard' | 'toggleHelp' }
  | { type: 'learnMore'; isSingleUse: boolean }
  | { type: 'viewAmount' | 'cancelAmount'; amount: PurchaseRequest }
  | { type: 'type'; cents: number };

export const AMOUNT_ENTRY = 'pre_auth_spending_virtualCard';

/** Who has an amount on the lasting card sees the card. Who has none hears first what the card does. */
export function openPanel({ isSingleUse, hasAmounts }: { isSingleUse: boolean; hasAmounts: boolean }): Panel {
  // For a single-use card `hasAmounts` plays no part, since the amounts in question belong to the
  // lasting card.
  if (isSingleUse) return { step: AMOUNT_ENTRY };
  return { step: hasAmounts ? 'use_virtualCard_at_checkout' : 'split_payment_intro_virtualCard' };
}

/**
 * There is no default branch: under strict checks the compiler then reports an event type that was
 * added without a case.
 */
export function panelReducer(panel: Panel, event: PanelEvent): Panel {
  switch (event.type) {
    case 'askForAmount':
      return { ...panel, step: AMOUNT_ENTRY };
    case 'showCard':
      return { ...panel, step: 'use_virtualCard_at_checkout' };
    // Leads from the entry to the steps, and from any other step back to the entry, not to where
    // the shopper was before.
    case 'toggleHelp':
      return {
        ...panel,
        step: panel.step === AMOUNT_ENTRY ? 'split_payment_steps_virtualCard' : AMOUNT_ENTRY,
      };
    // The name is assembled, so `isSingleUse` gives `on_demand_v2_single_use_card_learn_more`.
    // Renaming that step means changing this template too.
    case 'learnMore':
      return { ...panel, step: `on_demand_v2_${event.isSingleUse ? 'single' : 'multi'}_use_card_learn_more` };
    case 'viewAmount':
      return { ...panel, step: 'view_amount_details', selected: event.amount };
    case 'cancelAmount':
      return { ...panel, step: 'cancel_amount', selected: event.amount };
    // Keeps the step. After 5000 is typed, two `toggleHelp` events lead back to the entry with
    // `typed` still at 5000.
    case 'type':
      return { ...panel, typed: event.cents };
  }
}
