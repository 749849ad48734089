import { seedShoppers } from './data/shoppers';
import type { ServerOptions } from './options';
import { grantExtraMoves } from './plans';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { Locale, ShopperCountry } from './locales';
import type {
  CardPreference,
  PurchaseRequest,
  VirtualCard,
} from '@/features/paying/virtualCards/model/types';
import { isDebitCard, isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import type { PlaidIdentityStatus } from '@/features/shopper/creditBuilding/model/types';
import type { Order } from '@/features/paying/orders/model/types';
import type {
  PaymentMethodAccount,
  StoredBalanceTransaction,
} from '@/features/shopper/paymentMethods/model/types';
import type { FinalizeAnswer } from '@/features/paying/checkout/model/types';
import type { Session, TokenRecord } from './sessions';

/** Everything that the server knows of one shopper. Routes change it in place. */
export interface Shopper {
  id: string;
  phone: string;
  email: string;
  emailVerified: boolean;
  firstName: string;
  lastName: string;
  /** "MM/DD/YYYY", as it travels. */
  dob: string;
  country: ShopperCountry;
  locale: Locale;
  pin: string | null;
  /** A simple account has given a phone number and an e-mail address, perhaps its identity, but no PIN. */
  level: 'simple' | 'full';
  hasKyc: boolean;
  ssnVerified: boolean;
  /** When the shopper joined credit building; missing for those who had joined before the server started. */
  vorplaUpSince?: number;
  /** Why the last SSN for credit building wasn't taken. */
  ssnProblem?: string;
  /** Whether the shopper has to show an ID or sign in to a bank. */
  identityCheck: PlaidIdentityStatus['status'];
  inCollections: boolean;
  createdAt: string;
  cohorts: Set<string>;
  cohortTags: string[];
  billingAddresses: AddressRecord[];
  homeAddress: AddressRecord | null;
  dataSharingOptOut: boolean;
  /** The tracking choice; null until one was made. */
  trackingConsent: boolean | null;
  /** Has accepted that some documents come in English only. */
  isClearedForSpanish: boolean;
  pushSubscribed: boolean;
  community: { username: string; display_name: string; avatar_url: string };
  creditLimitInCents: number;
  vorplaUpLevel: number;
  wallet: Wallet;
  orders: Order[];
  cards: Cards;
  favoriteStoreIds: Set<number>;
  viewedProductIds: number[];
  unseenAlerts: { alert_id: number; shopper_alert_id: string }[];
}

export interface Wallet {
  accounts: PaymentMethodAccount[];
  scheduledDefault: string | null;
  downDefault: string | null;
  hasDisabledAccounts: boolean;
  balance: { token: string; cents: number; movements: StoredBalanceTransaction[] };
  /** Cards that every charge refuses. */
  refusedTokens: Set<string>;
  microdeposits: Map<string, { wrongTries: number; readyAt: number }>;
  /** Accounts of a bank link that were added, by the id that the bank gave them. */
  linkedBanks: Map<string, string>;
  /** Tokens of "account_creation_token": each serves one new card. */
  cardTickets: Set<string>;
}

export interface Cards {
  virtualCards: VirtualCard[];
  purchaseRequests: PurchaseRequest[];
  preferences: CardPreference[];
  fraudReports: { virtual_card_token: string; problem: string }[];
  /** Joined the programme of stores that take the card at the till. */
  hasJoinedStores: boolean;
  /** See the option `cardDecision`. */
  forcedDecision?: string;
}

export interface PayNowIntent {
  uuid: string;
  shopperId: string;
  installmentUuids: string[];
  amountInCents: number;
  feeInCents: number;
  preferenceFeeInCents: number;
  used: boolean;
}

export interface BalanceLoadIntent {
  uuid: string;
  shopperId: string;
  amountInCents: number;
  feeInCents: number;
  used: boolean;
}

export interface CashPayRequest {
  uuid: string;
  shopperId: string;
  installmentUuids: string[];
  barcodes: { uuid: string; accountNumber: string; createdAt: number }[];
  settled: boolean;
}

/** A checkout that a page of ours takes the shopper through. */
export interface WebCheckout {
  uuid: string;
  shopperId: string;
  kind: 'split-order' | 'gift-card' | 'multiuse-card' | 'on-demand-vc';
  amountInCents: number;
  currency: string;
  orderUuid?: string;
  usage?: VirtualCard['display_usage_type'];
  merchantUuid?: string;
  done: boolean;
  /** What the finished checkout brought: the app asks for it when the page's message about it got lost. */
  booked?: FinalizeAnswer & { purchase_request_uuid?: string };
}

export interface ServerState {
  options: ServerOptions;
  shoppers: Map<string, Shopper>;
  tokens: Map<string, TokenRecord>;
  endedFamilies: Set<string>;
  /** One-time codes that open a web page signed in. */
  handOffCodes: Map<string, { challenge: string; session: Session; expiresAt: number }>;
  /** Tokens of links that set a new PIN, with the shopper they were sent to. */
  pinResetTokens: Map<string, string>;
  /** The same of links that confirm an e-mail address. */
  emailTokens: Map<string, string>;
  /** Wrong PINs and codes in a row, by what was tried. */
  wrongTries: Map<string, { count: number; blockedUntil: number }>;
  /** Numbers whose first call is refused; they get through on the second. */
  attestationRefused: Set<string>;
  payNowIntents: Map<string, PayNowIntent>;
  balanceLoads: Map<string, BalanceLoadIntent>;
  cashPayRequests: Map<string, CashPayRequest>;
  webCheckouts: Map<string, WebCheckout>;
  /** The newest product events and sessions that the apps have posted, oldest first. */
  collected: { events: object[]; sessions: object[] };
}

function setBackCreditBuilding(shopper: Shopper, lacks: string): void {
  if (lacks === 'ssn' && shopper.vorplaUpLevel > 0) shopper.ssnProblem = 'never_given';
  const creditCard = shopper.wallet.accounts.find((one) => isDebitOrCreditCard(one) && !isDebitCard(one));
  if (lacks === 'method' && creditCard) shopper.wallet.scheduledDefault = creditCard.token;
}

export function createState(options: ServerOptions): ServerState {
  const shoppers = seedShoppers(options);
  if (!options.hasTierAlerts) for (const shopper of shoppers) shopper.unseenAlerts = [];
  for (const { cards } of shoppers) {
    cards.forcedDecision = options.cardDecision;
    // The second preference, paying in full when paying in four is declined, is what the app calls approval
    // assist. It would let a shopper keep the card in spite of some of the declines that this option forces.
    if (options.cardDecision) cards.preferences = cards.preferences.slice(0, 1);
  }
  for (const shopper of shoppers) setBackCreditBuilding(shopper, options.creditLacks);
  for (const [name, isIn] of Object.entries(options.cohorts))
    for (const { cohorts } of shoppers) cohorts[isIn ? 'add' : 'delete'](name);
  shoppers.forEach(grantExtraMoves);
  return {
    options,
    shoppers: new Map(shoppers.map((shopper) => [shopper.id, shopper])),
    tokens: new Map(),
    endedFamilies: new Set(),
    handOffCodes: new Map(),
    pinResetTokens: new Map([['demo-pin-reset', shoppers[0].id]]),
    emailTokens: new Map([['demo-verify-email', shoppers[0].id]]),
    wrongTries: new Map(),
    attestationRefused: new Set(),
    payNowIntents: new Map(),
    balanceLoads: new Map(),
    cashPayRequests: new Map(),
    webCheckouts: new Map(),
    collected: { events: [], sessions: [] },
  };
}

export function findShopper(state: ServerState, matches: (shopper: Shopper) => boolean): Shopper | undefined {
  for (const shopper of state.shoppers.values()) if (matches(shopper)) return shopper;
  return undefined;
}
