const HOUR = 3_600_000;

/** Whole hours; the last one counts as one. An amount that has expired has none left. */
export function hoursLeft(expiresAt: string | undefined, now = Date.now()): number {
  if (!expiresAt) return 0;
  const left = Date.parse(expiresAt) - now;
  return left <= 0 ? 0 : Math.floor(left / HOUR) || 1;
}

/** Instalments are two weeks apart, and the last one says that it is. */
export function dueLabelOf(index: number, count: number) {
  if (index === 3) return count === 4 ? 'dueSixWeeks' : count === 5 ? 'dueSixWeeksNotFinal' : undefined;
  return (['dueToday', 'dueTwoWeeks', 'dueFourWeeks', undefined, 'dueEightWeeks'] as const).at(index);
}
