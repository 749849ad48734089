import type { VorplaUpMembershipHistory } from '../model/types';

export type YearRow = VorplaUpMembershipHistory['payment_history'][number];
export type Mark = 'paid' | 'missed';

/** The twelve months of a year as they were reported. Of two entries for a month, the first holds. */
export const marksOf = ({ months }: YearRow): (Mark | undefined)[] =>
  Array.from({ length: 12 }, (_, index) => {
    const status = months.find(({ month }) => month === index + 1)?.paymentStatus;
    if (status === 'true') return 'paid';
    return status === 'false' ? 'missed' : undefined;
  });
