import type { Context, Next } from 'hono';

import type { ServerEnv } from './http';

/** What a real service may leave out of its records, and sooner or later does. */
const LEFT_OUT = new Set([
  'account_open_date',
  'ad_marketplace_ids',
  'affiliate_link_by_type',
  'aggregations',
  'AmountDue',
  'availability_exceptions',
  'badge',
  'campaignUUID',
  'country_codes',
  'current_balance_in_cents',
  'days_needed_text',
  'display_name',
  'earned_at',
  'fee_rebate',
  'fee_waive_date',
  'force_brands',
  'hours',
  'is_primary',
  'linked_merchants',
  'logo',
  'logo_url',
  'max_load_in_cents',
  'minor_unit',
  'network_logo_url',
  'operation_status',
  'order_total',
  'preferred_display_string',
  'refinance_eligibility',
  'tier_list',
  'top_brands',
  'total_order_installments',
  'updates',
  'user_prefill',
  'username',
  'video_url',
]);

const isEmpty = (value: unknown) =>
  value === '' || (typeof value === 'object' && value !== null && Object.keys(value).length === 0);

/** "25%" as a gas station has it, and a due time as midnight in London, which is still yesterday in America. */
function reword(name: string, value: unknown): unknown {
  if (typeof value !== 'string') return value;
  if (name.startsWith('spend_back_rate')) return value.replace(/%$/, '¢/gal');
  return value.replace(/T18:00:00Z$/, 'T00:00:00Z');
}

/** The same answer as a service writes it that owes the app nothing: null for what is empty, and no field too many. */
export const meanForm = (answer: unknown): unknown =>
  JSON.parse(JSON.stringify(answer), (name, value) => {
    if (isEmpty(value)) return null;
    // A credit without stores counts everywhere.
    if (value === null) return name === 'merchants' ? null : undefined;
    return LEFT_OUT.has(name) ? undefined : reword(name, value);
  }) ?? null;

/** The lasting card has ended, though the shopper's record still names it. */
const CARD_LIST = '/virtualcard/cards';

export async function answerMeanly(c: Context<ServerEnv>, next: Next) {
  await next();
  if (!c.res.headers.get('Content-Type')?.startsWith('application/json')) return;
  const answer = c.req.path.endsWith(CARD_LIST) ? { data: [] } : await c.res.json();
  c.res = new Response(JSON.stringify(meanForm(answer)), c.res);
}
