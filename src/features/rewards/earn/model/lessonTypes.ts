/** The partner's lessons. */
export enum ZogoModule {
  /**
   * The numbers follow no order, so a new member needs its own: left out, TypeScript would give it
   * the value of the member above plus one.
   */
  why_budget = 996305,
  common_budgeting_techniques = 996314,
  maintaining_your_budget = 996320,
  staying_within_budget = 998266,
  make_the_most_of_your_spending = 998269,
  managing_your_bank_account = 995895,
  the_deal_with_debt = 998196,
  interest = 998197,
  debt_repayment_strategies = 998202,
  how_much_will_you_need_retirement = 1002929,
}

/** What the partner's pages tell the app. */
export const ZogoPostMessageEvent = {
  module_complete: 'module complete',
  banner_clicked: 'banner clicked',
} as const;
