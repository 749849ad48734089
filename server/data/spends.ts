import { seedUuid } from '../ids';
import { perShopper } from '../perShopper';
import { dueInDays } from '../time';
import { phones } from './phones';
import { stores, type ListedStore } from './stores';

export interface HeldSpend {
  token: string;
  originalCents: number;
  remainingCents: number;
  expiresAt: string;
  /** Where it can be used; none means anywhere. */
  stores: ListedStore[];
  /** A checkout takes it without asking. */
  isAutomatic: boolean;
}

export const spend = (
  name: string,
  cents: number,
  days: number,
  more: Partial<HeldSpend> = {},
): HeldSpend => ({
  token: seedUuid(`spend ${name}`),
  originalCents: cents,
  remainingCents: cents,
  expiresAt: dueInDays(days),
  stores: [],
  isAutomatic: false,
  ...more,
});

const seeds: Record<string, () => HeldSpend[]> = {
  [phones.ava]: () => [
    spend('ava anywhere', 750, 90),
    spend('ava anywhere soon', 500, 5),
    spend('ava one store', 1000, 20, { stores: stores.slice(0, 1) }),
    spend('ava several stores', 800, 90, { stores: stores.slice(3, 6) }),
  ],
  [phones.ben]: () => [spend('ben automatic', 300, 30, { isAutomatic: true })],
};

export const spendsOf = perShopper(({ phone }) => seeds[phone]?.() ?? []);
