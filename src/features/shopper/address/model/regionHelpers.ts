import { CountryCode } from '@/core/config/countryCode';
import { i18n } from '@/core/i18n/i18n';

export type Option = { label: string; value: string };

const countryCodes = [
  CountryCode.US,
  CountryCode.CA,
  CountryCode.PR,
  CountryCode.VI,
  CountryCode.AS,
  CountryCode.GU,
  CountryCode.MP,
];

/** Names that may come from outside in place of the shown ones. */
const olderNames: Record<string, CountryCode> = {
  'United States': CountryCode.US,
  Canada: CountryCode.CA,
  'Puerto Rico': CountryCode.PR,
  'US Virgins Islands': CountryCode.VI,
  'American Samoa': CountryCode.AS,
  Guam: CountryCode.GU,
  'Northern Mariana Islands': CountryCode.MP,
};

const usStates =
  'AL Alabama|AK Alaska|AZ Arizona|AR Arkansas|CA California|CO Colorado|CT Connecticut|DE Delaware|' +
  'DC District of Columbia|FL Florida|GA Georgia|HI Hawaii|ID Idaho|IL Illinois|IN Indiana|IA Iowa|KS Kansas|' +
  'KY Kentucky|LA Louisiana|ME Maine|MD Maryland|MA Massachusetts|MI Michigan|MN Minnesota|MS Mississippi|' +
  'MO Missouri|MT Montana|NE Nebraska|NV Nevada|NH New Hampshire|NJ New Jersey|NM New Mexico|NY New York|' +
  'NC North Carolina|ND North Dakota|OH Ohio|OK Oklahoma|OR Oregon|PA Pennsylvania|RI Rhode Island|' +
  'SC South Carolina|SD South Dakota|TN Tennessee|TX Texas|UT Utah|VT Vermont|VA Virginia|WA Washington|' +
  'WV West Virginia|WI Wisconsin|WY Wyoming';
const usOptions: Option[] = usStates
  .split('|')
  .map((entry) => ({ value: entry.slice(0, 2), label: entry.slice(3) }));

const provinces = ['AB', 'BC', 'MB', 'NB', 'NL', 'NT', 'NS', 'NU', 'ON', 'PE', 'QC', 'SK', 'YT'] as const;

const matches = (one: string, other: string) =>
  one.localeCompare(other, undefined, { sensitivity: 'base' }) === 0;

const isCountryCode = (code: string): code is CountryCode => (countryCodes as string[]).includes(code);

/** The name of a country, in the app's language; empty for one that we don't serve. */
export function getCountryFullName(code: string | undefined): string {
  return code && isCountryCode(code) ? i18n.t(`country.${code}`) : '';
}

/** The code for a name that `getCountryFullName` answers; a code answers itself. */
export function getCountryCode(name: string | undefined): string {
  if (!name) return '';
  if (isCountryCode(name)) return name;
  return countryCodes.find((code) => getCountryFullName(code) === name) ?? olderNames[name] ?? '';
}

/** The countries that a form offers: the two with most shoppers first, a "line" between them and the rest. */
export function getCountries(): Option[] {
  const options = countryCodes.map((code) => ({ label: getCountryFullName(code), value: code as string }));
  return [...options.slice(0, 2), { label: 'line', value: '' }, ...options.slice(2)];
}

/** States, provinces or the like of a country given by code or name. A territory is its own only one. */
export function getStates(country: string | undefined): Option[] {
  const code = getCountryCode(country);
  if (code === CountryCode.US) return usOptions;
  if (code === CountryCode.CA) {
    return provinces
      .map((value) => ({ value, label: i18n.t(`province.${value}`) }))
      .sort((one, other) => one.label.localeCompare(other.label));
  }
  return [{ label: getCountryFullName(code), value: code }];
}

/** In the US and Canada an address needs its state. */
export const isStateRequired = (country: string | undefined) =>
  ([CountryCode.US, CountryCode.CA] as string[]).includes(getCountryCode(country));

/** A territory is its own only state. */
export function stateOfTerritory(country: string): string {
  const states = getStates(country);
  return states.length === 1 ? states[0].value : '';
}

/** What a form calls the state: Canada has provinces. */
export const stateInputLabel = (country: string | undefined) =>
  i18n.t(getCountryCode(country) === CountryCode.CA ? 'stateInputCanadaText' : 'stateInputText');

const findState = (country: string | undefined, state: string) =>
  getStates(country).find(({ label, value }) => matches(value, state.trim()) || matches(label, state.trim()));

/** The name of a state given by code; what isn't known is answered as it is. */
export const getStatesLabel = (country: string | undefined, state: string) =>
  findState(country, state)?.label ?? state;

/** The code of a state given by name; what isn't known is answered as it is. */
export const getStatesAbbr = (country: string | undefined, state: string) =>
  findState(country, state)?.value ?? state;
