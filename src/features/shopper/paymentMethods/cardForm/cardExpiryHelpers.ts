/** MM/YY, whatever was typed, filled in or scanned: "5", "5/27", "1227", "12/2027". */
export function formatExpiry(text: string): string {
  const whole = /^\D*(\d{1,2})\D+(\d{4}|\d{2})\D*$/.exec(text);
  if (whole) return `${whole[1].padStart(2, '0')}/${whole[2].slice(-2)}`;
  const digits = text.replace(/\D/g, '');
  // No month begins with these, and one with a line after it is complete.
  const isOneDigitMonth = /^[2-9]/.test(digits) || /^\D*\d\//.test(text);
  const padded = isOneDigitMonth ? `0${digits}` : digits;
  const year = padded.length === 6 ? padded.slice(4) : padded.slice(2, 4);
  return year ? `${padded.slice(0, 2)}/${year}` : padded;
}

export const isExpiryDate = (expiry: string): boolean => /^(0[1-9]|1[0-2])\/?([0-9]{2})$/.test(expiry);

/** The line between them may be missing. */
export const splitExpiry = (expiry: string) => ({ month: expiry.slice(0, 2), year: expiry.slice(-2) });

/** Cards are good until their month is over. */
export function hasPassed(expiry: string, now = new Date()): boolean {
  const { month, year } = splitExpiry(expiry);
  return isExpiryDate(expiry) && now >= new Date(2000 + Number(year), Number(month));
}
