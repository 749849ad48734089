/*
 * Reduces a card's brand name to one of five networks and holds the name and colours with which
 * each is drawn. `cardNetwork` gives the key, `cardNetworkLooks` the look that belongs to it.
 */
import { ColorsV2 } from '../styles/colors';

export type CardNetwork = 'visa' | 'mastercard' | 'amex' | 'discover' | 'generic';

interface NetworkLook {
  /** The network's name as it stands on the card, line by line. */
  lines: string[];
  background: string;
  accent: string;
}

/**
 * The record type demands an entry for every network. Empty `lines` mean that there is no name to
 * draw.
 */
export const cardNetworkLooks: Record<CardNetwork, NetworkLook> = {
  visa: { lines: ['VISA'], background: ColorsV2.blue, accent: ColorsV2.lightBlue2 },
  mastercard: { lines: ['MASTER', 'CARD'], background: ColorsV2.darkPurple100, accent: ColorsV2.sunburn100 },
  amex: { lines: ['AMEX'], background: ColorsV2.diamondDark100, accent: ColorsV2.diamond100 },
  discover: { lines: ['DISCOVER'], background: ColorsV2.warningIcon100, accent: ColorsV2.apricot100 },
  generic: { lines: [], background: ColorsV2.violet100, accent: ColorsV2.lightViolet100 },
};

/** The network behind a card's brand name, however it is written. */
export function cardNetwork(brand?: string | null): CardNetwork {
  // Keeps the letters a to z alone, so "MASTER_CARD" becomes "mastercard". Null and undefined
  // become an empty string, which ends as generic.
  const name = (brand ?? '').toLowerCase().replace(/[^a-z]/g, '');
  // The start of the name decides: "Visa Debit" is visa, but a name with another word in front
  // would be generic.
  if (name.startsWith('visa')) return 'visa';
  if (name.startsWith('master')) return 'mastercard';
  if (name.startsWith('amex') || name.startsWith('americanexpress')) return 'amex';
  return name.startsWith('discover') ? 'discover' : 'generic';
}
