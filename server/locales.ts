/**
 * Closed sets of locale tags and shopper countries, as string unions.
 */
export type Locale = 'en-US' | 'es-US' | 'en-CA' | 'fr-CA';
export type ShopperCountry = 'US' | 'CA';
