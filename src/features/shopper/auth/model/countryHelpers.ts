import { CountryCode } from '@/core/config/countryCode';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { getDialCodes, parseNationalNumber } from '@/core/utils/phone';

type CountryInfo = {
  name: string;
  /** Two small letters. */
  iso2: string;
  /** Without "+". */
  dialCode: string;
  /** Of the countries that share a dial code. */
  areaCodes: readonly string[];
};

const canadianAreaCodes =
  '204 226 236 249 250 257 263 289 306 343 354 365 367 368 382 387 403 416 418 428 431 437 438 450 460 468 474 506 ' +
  '514 519 537 548 568 579 581 584 587 604 613 639 647 672 683 705 709 742 753 778 780 782 807 819 825 867 873 879 ' +
  '902 905 942';

/** Where shoppers may live. */
const areaCodesOf: Record<CountryCode, string> = {
  US: '',
  CA: canadianAreaCodes,
  PR: '787 939',
  VI: '340',
  AS: '684',
  GU: '671',
  MP: '670',
};

export function getCountryInfo(code: string): CountryInfo | undefined {
  if (!Object.hasOwn(areaCodesOf, code)) return undefined;
  const areaCodes = areaCodesOf[code as CountryCode];
  return {
    name: i18n.t(`countries.${code}` as TextKey),
    iso2: code.toLowerCase(),
    dialCode: '1',
    areaCodes: areaCodes ? areaCodes.split(' ') : [],
  };
}

export const getIntlCodeFromCountryCode = (code: string) => getCountryInfo(code)?.dialCode;

/** Anything that is no country of ours counts as the United States. */
export const stringToCountry = (text: string): CountryCode =>
  Object.values(CountryCode).find((code) => code === text) ?? CountryCode.US;

/** All our countries write their numbers alike. */
export const countryPhoneNumberMask = (_countryCode: string) => '(999) 999-9999';

/** Told by the area code, so that it is known while the rest is still being typed. */
export function regionCodeIsCAN(phone: string): boolean {
  const national = parseNationalNumber(phone, CountryCode.CA);
  return !!getCountryInfo(CountryCode.CA)?.areaCodes.includes(national.slice(0, 3));
}

export function stripPhoneNumberDialCode(phone: string): string {
  if (!phone.includes('+')) return phone;
  const dialCode = getDialCodes().find((code) => phone.includes(`+${code}`));
  return dialCode ? phone.replace(`+${dialCode}`, '') : phone;
}

/** Where the number's area code lies, if that isn't the chosen country. Its first digits don't tell yet. */
export function findOtherCountry(phone: string, country: string): CountryCode | undefined {
  const { CA, US } = CountryCode;
  if (phone.length < 4 || (country !== CA && country !== US)) return undefined;
  const home = regionCodeIsCAN(phone) ? CA : US;
  return home === country ? undefined : home;
}
