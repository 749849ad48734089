import type { TextKey } from '@/core/i18n/i18n';

/** A rule of a form's field: the key of its message, or nothing when the text is right. */
type FormRule = (text: string | null | undefined) => TextKey | undefined;

/** Phones type the curly apostrophe by themselves; the service knows only the plain one. */
export const withPlainApostrophes = (name: string): string => name.replace(/[‘’ʼ]/g, "'");

export const isValidName =
  (isFirstName: boolean): FormRule =>
  (name) => {
    if (!name) return isFirstName ? 'errors.firstNameRequired' : 'errors.lastNameRequired';
    if (name.length < 2) return 'errors.tooShort';
    if (name.length > 24) return 'errors.tooLong';
    return /^[a-zA-Z '.`-]+$/.test(withPlainApostrophes(name)) ? undefined : 'errors.nameInvalid';
  };

const longMonths = [1, 3, 5, 7, 8, 10, 12];

function lastDayOf(month: number, year: number): number {
  if (month !== 2) return longMonths.includes(month) ? 31 : 30;
  const isLeapYear = year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0 || year <= 1600);
  return isLeapYear ? 29 : 28;
}

/** Month, day and year, parted by "/" or "-". */
export const isDobValid = (): FormRule => (text) => {
  if (!text) return 'errors.dobRequired';
  const [, month, day, year] = /^(\d{2})[-/](\d{2})[-/](\d{4})$/.exec(text)?.map(Number) ?? [];
  const isDate = month >= 1 && month <= 12 && day >= 1 && day <= lastDayOf(month, year);
  return isDate ? undefined : 'errors.dobInvalid';
};
