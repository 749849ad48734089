/**
 * Two-letter country and territory codes; each value equals its key.
 */
export enum CountryCode {
  US = 'US',
  CA = 'CA',
  PR = 'PR',
  VI = 'VI',
  AS = 'AS',
  GU = 'GU',
  MP = 'MP',
}
