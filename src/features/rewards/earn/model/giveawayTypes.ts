export type MarketingGiveaway = {
  giveaway_slugs: { slug: string; max_entries?: number }[];
  start_time_utc: string;
  end_time_utc: string;
  ab_variant?: string;
  /** `global` has the cohorts that are addressed differently. */
  giveaway_config?: Partial<Record<GiveawayLocale, GiveawayContent>> & {
    global?: { subscribed_cohorts?: string[]; eligible_cohorts?: string[] };
  };
};
type GiveawayLocale = 'en-US' | 'en-CA' | 'fr-CA' | 'es-US';

/** HTML for those with a plan, for those who may join one, and for everybody else. */
type TextsByPlan = { subscribed?: string; eligible?: string; non_eligible?: string };

/** What a giveaway says in one language. Any text may be missing. */
export type GiveawayContent = Partial<
  Record<
    | 'title'
    | 'body'
    | 'image_url'
    | 'winners_title'
    | 'terms_title'
    | 'terms'
    | 'entry_count_text'
    | 'entry_count_incomplete_text'
    | `step${1 | 2 | 3}_${'title' | 'subtitle' | 'braze_event'}`
    | `step${1 | 2}_modal_${'title' | 'body' | 'left_cta' | 'right_cta'}`
    | 'step3_deep_link'
    | `cta_${'incomplete' | 'ready' | 'email_sent'}_text`
    | 'subscription_join_cta_text'
    | 'subscription_join_text_link'
    | 'earn_tab_cta_text'
    | 'earn_tab_text_link',
    string
  >
> & {
  giveaway_id?: number;
  how_to_enter_complete?: TextsByPlan;
  how_to_enter_not_complete?: TextsByPlan;
};
export type GiveawayWinner = {
  id: number;
  quote_text: string;
  image_url: string;
  external_identifier: string;
  winner_type: string;
};
export type GiveawaySubscriptionsStatus = {
  has_purchase_order: boolean;
  is_email_subscribed: boolean;
  is_sms_subscribed: boolean;
  overall_status: 'incomplete' | 'ready' | 'email_sent' | 'complete';
};
