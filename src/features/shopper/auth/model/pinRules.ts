const RISING_DIGITS = '0123456789';

/** A PIN is too weak with four equal digits in a row, with digits that only count up, or when others could know it. */
export function isPINVulnerable(pin: string, disallowed: string[] = ['']): boolean {
  return /(\d)\1{3}/.test(pin) || RISING_DIGITS.includes(pin) || disallowed.includes(pin);
}
