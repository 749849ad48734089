/** One figure of the benchmark. One without a limit is only told. */
export type Row = {
  what: string;
  value: number;
  unit: string;
  digits?: number;
  limit?: number;
  /** Stands in the place of value and unit. */
  text?: string;
};

/** Also a figure that is no number: what wasn't measured hasn't met its limit. */
export const isOver = ({ value, limit }: Row): boolean => limit !== undefined && !(value <= limit);

export function printRow(row: Row): void {
  const { what, value, unit, digits = 0, limit, text = `${value.toFixed(digits)} ${unit}` } = row;
  const verdict = limit === undefined ? '' : `at most ${limit}${isOver(row) ? '   NOT MET' : ''}`;
  console.log(`${what.padEnd(48)}${text.padEnd(24)}${verdict}`);
}
