import path from 'path';

import { readSwitches } from '@/core/config/switches';
import type { FlagName } from '@/core/flags/flagNames';

export interface ServerOptions {
  /** City that the geo-IP call answers; "Quebec" brings up the consent rule of that province. */
  geoCity: string;
  /** How long an access token lasts; 1 shows what an expired session looks like. */
  sessionMinutes: number;
  /** Answers as a careless service does: null for what is empty, fields left out, ended cards still named. */
  isMean: boolean;
  /** Calls that answer 500, by method and the beginning of the path: "GET /v2/users/me/orders". */
  failing: string[];
  /** Waits this long before each answer, as on a slow line. */
  delayMs: number;
  /** From a barcode until the cashier has taken the cash for it. */
  cashAfterMs: number;
  /** How long the two small deposits to a new bank account take. */
  depositsAfterMs: number;
  /** Number of orders that the first demo shopper holds. */
  orders: number;
  /** Number of places near the demo shopper that pay back. */
  offers: number;
  /** Number of products in the shop. */
  products: number;
  /** From paying for a gift card until its provider has issued it. */
  giftCardAfterMs: number;
  /** Flags to answer otherwise than the table does, for everybody. */
  flags: Partial<Record<FlagName, boolean>>;
  /** Cohorts that every demo shopper begins in, or not in. */
  cohorts: Record<string, boolean>;
  /** Whether shoppers are told about a change of their tier: that opens a dialog over the shop. */
  hasTierAlerts: boolean;
  /** Everybody's card decision: "checking", "needs_funding", "denied", or the code of a decline. Empty: by their account. */
  cardDecision: string;
  /** What credit building still lacks: "method" has a credit card pay the instalments, "ssn" asks members for their number. */
  creditLacks: string;
  /** Folder of the exported browser build. */
  buildFolder: string;
  /** Gets one line per answered call. */
  log: (line: string) => void;
}

export const defaultOptions: ServerOptions = {
  geoCity: 'San Francisco',
  sessionMinutes: 60,
  isMean: false,
  failing: [],
  delayMs: 0,
  cashAfterMs: 20_000,
  depositsAfterMs: 60_000,
  orders: 24,
  offers: 36,
  products: 576,
  giftCardAfterMs: 3000,
  flags: {},
  cohorts: {},
  cardDecision: '',
  creditLacks: '',
  hasTierAlerts: true,
  buildFolder: path.resolve('dist'),
  log: () => {},
};

export const LOOPBACK = '127.0.0.1';

function wholeNumber(name: string, text: string | undefined, fallback: number): number {
  if (!text) return fallback;
  const value = Number(text);
  if (!Number.isInteger(value) || value < 0) throw new Error(`${name} must be a whole number, not "${text}"`);
  return value;
}

export function optionsFromEnvironment(): Partial<ServerOptions> & { port: number; hostname: string } {
  return {
    // Its shoppers' codes and PINs are no secret: other machines reach it only when that is asked for.
    hostname: process.env.LISTEN_ON || LOOPBACK,
    port: wholeNumber('PORT', process.env.PORT, 10000),
    geoCity: process.env.GEO_CITY || defaultOptions.geoCity,
    sessionMinutes: wholeNumber(
      'SESSION_MINUTES',
      process.env.SESSION_MINUTES,
      defaultOptions.sessionMinutes,
    ),
    isMean: !!process.env.MEAN,
    failing: process.env.FAILING?.split(/\s*,\s*/) ?? [],
    delayMs: wholeNumber('DELAY_MS', process.env.DELAY_MS, defaultOptions.delayMs),
    flags: readSwitches(process.env.FLAGS),
    cardDecision: process.env.CARD_DECISION ?? '',
    creditLacks: process.env.CREDIT_LACKS ?? '',
    cohorts: readSwitches(process.env.COHORTS),
    products: wholeNumber('PRODUCTS', process.env.PRODUCTS, defaultOptions.products),
    offers: wholeNumber('OFFERS', process.env.OFFERS, defaultOptions.offers),
    orders: wholeNumber('ORDERS', process.env.ORDERS, defaultOptions.orders),
  };
}
